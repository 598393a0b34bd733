// In the browser an imported picture is a record that holds its address.
export const pictureAddress: typeof import("./pictureAddress").pictureAddress = (picture) =>
  (typeof picture === "object" && picture.uri) || "";
