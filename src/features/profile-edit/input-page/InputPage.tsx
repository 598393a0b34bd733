import type { ReactNode } from "react";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";

/** The frame of a screen with a few fields, which stay within reach above the keyboard. */
export function InputPage({ children }: { children: ReactNode }) {
  return (
    <ScreenTemplate enableScrollView enableScroll enableKeyboardAvoidingView>
      <Layout pt={24} gap={32}>
        {children}
      </Layout>
    </ScreenTemplate>
  );
}
