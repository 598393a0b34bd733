import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { viewportHeight } from "~/ui/theme/sizes";
import letter from "../../../../assets/images/illust_letter.webp";

/** Tells who will stand in a list that is still empty. `who` is the first of its two lines. */
export function LetterEmptyView({ who }: { who: string }) {
  return (
    <Layout pt={40} gap={0.1 * viewportHeight} alignItems="center">
      <Text fontSize={26} lineHeight={40} align="center">
        {`${who}\nお相手が表示されます`}
      </Text>
      <Image source={letter} width={200} height={200} hideLoading />
    </Layout>
  );
}
