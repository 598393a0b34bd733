/*
 * Holds the fixed texts and the picture address for the sticker illustrator's credit.
 */
import { storedPicture } from "~/core/settings/webAddresses";

export const illustrator = {
  title: "イラストレーター・七海すずさんの描き下ろし",
  photoUrl: storedPicture("sticker-photo.jpg"),
  profileHeading: "プロフィール",
  profile: [
    "東京在住のイラストレーター。",
    "書籍の装画や雑貨のデザインを手がける。",
    "花と星をモチーフにした作品が人気。",
  ],
};
