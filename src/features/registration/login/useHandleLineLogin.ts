/*
 * Joins the LINE consent to the login: the ID token goes straight to loginWithLine.
 */
import { useLineAuth } from "./useLineAuth";
import { useLoginUsecase } from "./useLoginUsecase";

export function useHandleLineLogin() {
  const { loginWithLine } = useLoginUsecase();
  const { handleLineAuth } = useLineAuth({ onIdToken: loginWithLine });
  return { handleLineLogin: handleLineAuth };
}
