import { useReactiveVar } from "@apollo/client";
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { authVar, clearAuth, restoreAuth, setAuth, updateAuth } from "./signInRecord";

const LoadedContext = createContext(false);

export function AuthProvider({ children }: { children: ReactNode }) {
  const [loaded, setLoaded] = useState(false);

  useEffect(() => {
    void restoreAuth().then(() => setLoaded(true));
  }, []);

  return <LoadedContext value={loaded}>{children}</LoadedContext>;
}

/** Until `loaded`, an empty `auth` only means that the stored record has not been read yet. */
export function useAuth() {
  const auth = useReactiveVar(authVar);
  const loaded = useContext(LoadedContext);
  return { auth, loaded, setAuth, updateAuth, clearAuth };
}
