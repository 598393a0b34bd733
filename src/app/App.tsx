import { AppContainer } from "./AppContainer";
import { ErrorBoundary } from "./ErrorBoundary";
import { Providers } from "./Providers";

export function App() {
  return (
    <ErrorBoundary>
      <Providers>
        <AppContainer />
      </Providers>
    </ErrorBoundary>
  );
}
