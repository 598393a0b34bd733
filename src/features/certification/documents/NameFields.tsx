/*
 * Draws the two inputs for a legal name inside any react-hook-form form whose values include one.
 * The values live in the caller's form, reached through `control`.
 */
import type { Control, Path } from "react-hook-form";
import { isEmptyStrAfterTrim } from "~/core/text/textChecks";
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { Note } from "./formPieces";

export type LegalName = { lastName: string; firstName: string };

/** For a field that must hold more than white space. */
export const notBlank = { required: true, validate: (text: unknown) => !isEmptyStrAfterTrim(String(text)) };

/**
 * `onChange` gets just the edited half, such as { lastName: "山田" }, so a caller that keeps the
 * name elsewhere has to merge it in.
 */
type Props<Values extends LegalName> = { control: Control<Values>; onChange?(change: Partial<LegalName>): void };

export function NameFields<Values extends LegalName>({ control, onChange }: Props<Values>) {
  // TypeScript cannot work out that a key of LegalName is a path of the generic Values, hence the
  // cast; the constraint on Values is what makes it hold.
  const field = (name: keyof LegalName) => ({
    control,
    name: name as Path<Values>,
    rules: notBlank,
    maxLength: 15,
    onChange: (text: string) => onChange?.({ [name]: text }),
  });
  return (
    <Layout gap={16}>
      <TextInput
        {...field("lastName")}
        label="氏名"
        labelStyle={{ fontSize: 12 }}
        accessibilityLabel="姓"
        placeholder="山田"
      />
      <TextInput {...field("firstName")} accessibilityLabel="名" placeholder="太郎" />
      <Note>パスポートで確認する場合は、記載のローマ字表記を登録してください</Note>
    </Layout>
  );
}
