import { Bench, Caption } from "../Bench";

export function FormsSection() {
  return (
    <Bench title="入力">
      <Caption>ここにはまだ部品がありません。</Caption>
    </Bench>
  );
}
