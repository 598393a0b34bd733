// The local server as any client meets it, over plain HTTP.
import { type DocumentNode, print } from "graphql";
import sharp from "sharp";
import { LoginWithPhoneDocument } from "~/api/generated";
import type { Answer, Stage } from "../stage/stage";

export function phone({ url }: Stage, token?: string) {
  const headers: Record<string, string> = token ? { authorization: `Bearer ${token}` } : {};

  function post(document: DocumentNode | string, variables?: object) {
    const query = typeof document === "string" ? document : print(document);
    return fetch(`${url}/graphql`, {
      method: "POST",
      headers: { ...headers, "content-type": "application/json" },
      body: JSON.stringify({ query, variables }),
    });
  }
  const ask = async (...request: Parameters<typeof post>): Promise<Answer> => (await post(...request)).json();

  return {
    post,
    ask,
    /** The message of the first error, if there is one. */
    refusalOf: async (...request: Parameters<typeof post>) => (await ask(...request)).errors?.[0]?.message,
    upload(path: string, bytes: Buffer, fields: Record<string, string> = {}) {
      const body = new FormData();
      body.append("file", new Blob([new Uint8Array(bytes)], { type: "image/jpeg" }), "../../photo.jpg");
      for (const [name, value] of Object.entries(fields)) body.append(name, value);
      return fetch(`${url}${path}`, { method: "POST", headers, body });
    },
  };
}

export const picture = (format: "png" | "jpeg" = "png") =>
  sharp({ create: { width: 800, height: 400, channels: 3, background: "#0000ff" } })
    .toFormat(format)
    .toBuffer();

export const signUpAnswers = {
  phoneNumber: "09000009000",
  birthday: 0,
  gender: "Woman",
  nickname: "はな",
  residencePrefecture: "Osaka",
  graduation: "University",
  jobCategoryId: 39,
  income: "Lt500",
  platform: "Android",
};

export const numberOf = (id: number) => `0900000${String(id).padStart(4, "0")}`;

export const login = (phoneNumber: string, verificationCode = "123456") =>
  [LoginWithPhoneDocument, { loginWithPhoneInput: { phoneNumber, verificationCode } }] as const;

export async function phoneOf(stage: Stage, id: number) {
  const { accessToken, refreshToken } = (await phone(stage).ask(...login(numberOf(id)))).data.loginWithPhone;
  return { ...phone(stage, accessToken), accessToken, refreshToken };
}
