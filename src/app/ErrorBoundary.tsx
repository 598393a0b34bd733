import { Component, type ReactNode } from "react";
import { crashReporter } from "~/core/crash/crashReporter";
import { FallbackComponent } from "./FallbackScreen";
import { hideSplash } from "./start/useSplash";

export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReporter.notify(error, { section: "FallbackComponent" });
    hideSplash();
  }

  override render() {
    return this.state.hasFailed ? <FallbackComponent /> : this.props.children;
  }
}
