import { MyPage } from "~/features/my-page/MyPage";
import { useStatusWatch } from "./useStatusWatch";

/** A suspended member's home: the my page without the tabs. */
export function MyPageForSuspend() {
  useStatusWatch("MyPageForSuspend");
  return <MyPage />;
}
