/*
 * Measures the place it is given and draws a sale banner to that width, with a caption ground of
 * its own.
 */
import { WELCOME_CAMPAIGN_BANNER_URL } from "~/core/settings/webAddresses";
import { Layout } from "../layout/Layout";
import { useLayout } from "../layout/useLayout";
import { theme } from "../theme/colors";
import { SaleBanner, type SaleBannerProps } from "./SaleBanner";

/** The campaign of free message likes, as wide as its place. */
export function CampaignBanner(caption: Pick<SaleBannerProps, "text" | "dueDate">) {
  // The picture's height follows from the same width: 350 wide gives about 44 high.
  const { width, onLayout } = useLayout();
  return (
    <Layout onLayout={onLayout}>
      <SaleBanner
        {...caption}
        width={width}
        height={0.1257 * width}
        imageUrl={WELCOME_CAMPAIGN_BANNER_URL}
        descWrapperStyle={{ backgroundColor: theme.colors.background.base }}
      />
    </Layout>
  );
}
