import { Bench, Caption } from "../Bench";

export function NoticesSection() {
  return (
    <Bench title="お知らせ">
      <Caption>ここにはまだ部品がありません。</Caption>
    </Bench>
  );
}
