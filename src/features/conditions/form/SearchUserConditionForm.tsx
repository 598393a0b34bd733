/*
 * Draws the inputs of a condition in up to two lockable blocks: the general sections, and a
 * Platinum block for men while its feature flag is on. `locksOf` works out the locks from the
 * current member, and a block's lock both wraps it and disables its inputs. The values and their
 * setter pass from the caller through `Inputs` to each `ConditionInput`, so no choice is kept
 * here. The search button floats over the scrolling content and calls `onSubmit`.
 */
import { useNavigation } from "@react-navigation/native";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AlertBoxWithButton } from "~/ui/notices/AlertBox";
import { Image, type PictureSource } from "~/ui/pictures/Image";
import { PrimaryButton } from "~/ui/press/Button";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import goldCard from "../../../../assets/icons/plan-card/gold-plan-card.webp";
import platinumCard from "../../../../assets/icons/plan-card/platinum-plan-card.webp";
import { ConditionInput, type ConditionInputProps } from "../inputs/ConditionInput";
import type { InputName } from "../inputs/inputTable";
import { locksOf } from "../model/locks";
import { LockableBlock } from "./LockableBlock";
import { platinumInputs, sectionsOf } from "./sections";

/**
 * `disabled` is left out because the form works it out itself, once for each block: the general
 * inputs and the Platinum ones hang on different locks.
 */
type Props = Omit<ConditionInputProps, "disabled"> & {
  isApproachFilterScreen?: boolean;
  /**
   * Keeps the button usable for a member who may not search but has changed something that can be
   * saved.
   */
  hasChange: boolean;
  onSubmit(): void;
};

/** The body of the search's condition and of the filter of received likes. Its screen holds the values and saves. */
export function SearchUserConditionForm({ isApproachFilterScreen = false, hasChange, onSubmit, ...draft }: Props) {
  const member = useCurrentUser();
  const { isMan, isIdentified, featureFlags } = member;
  const locks = locksOf(member);
  // On the filter of received likes the ladies' plan comes first: a member without it gets that
  // lock whatever `locks.general` says. With it, or on the search, the general lock stands. An
  // empty lock leaves the inputs enabled.
  const generalLock = isApproachFilterScreen && !member.isLadiesMember ? "ladiesPlan" : locks.general;
  // Where the form begins with a rule, that one lies against the header's.
  const paddingTop = !isMan && isIdentified ? 0 : SCREEN_PADDING_PX;

  return (
    <Layout flex={1}>
      <ScrollView
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, paddingTop, paddingBottom: 200, gap: 24 }}
      >
        {!isMan && !isIdentified && <IdentityAlert />}
        <LockableBlock lock={generalLock}>
          {isMan && <PlanHeading picture={goldCard} title="ゴールドプラン限定" />}
          <Layout gap={28}>
            {sectionsOf({ isMan, isApproachFilterScreen }).map(({ title, inputs, gap }) => (
              <Layout key={title} gap={20}>
                <Divider />
                <Text role="heading" bold>
                  {title}
                </Text>
                <Inputs {...draft} names={inputs} gap={gap} disabled={!!generalLock} />
              </Layout>
            ))}
          </Layout>
        </LockableBlock>
        {isMan && featureFlags.featureFlagPlatinumPlan && (
          <LockableBlock lock={locks.platinum}>
            <Divider />
            <PlanHeading picture={platinumCard} title="プラチナプラン限定" />
            <Inputs {...draft} names={platinumInputs} disabled={!!locks.platinum} />
          </LockableBlock>
        )}
      </ScrollView>
      {/* A condition from better days still narrows the results: whoever may choose none can always lift it. */}
      <SearchUserConditionBottomFixedArea disabled={!locks.canSearch && !hasChange} onPress={onSubmit} />
    </Layout>
  );
}

/**
 * `gap` falls back to 24 where a section names none. The names serve as keys, so a name may stand
 * only once in a list.
 */
function Inputs({ names, gap = 24, ...input }: ConditionInputProps & { names: InputName[]; gap?: number }) {
  return (
    <Layout gap={gap}>
      {names.map((name) => (
        <ConditionInput key={name} name={name} {...input} />
      ))}
    </Layout>
  );
}

/**
 * The picture is fitted whole into a fixed box of 30 by 24, so the titles of both plans begin at
 * the same distance whatever the proportions of the card.
 */
function PlanHeading({ picture, title }: { picture: PictureSource; title: string }) {
  return (
    <Layout flexDirection="row" alignItems="center" gap={8}>
      <Image source={picture} width={30} height={24} contentFit="contain" hideLoading />
      <Text role="heading" bold fontSize={18}>
        {title}
      </Text>
    </Layout>
  );
}

/**
 * Stands outside the `LockableBlock`, so the lock on the inputs does not take in the button that
 * leads to identification.
 */
function IdentityAlert() {
  const navigation = useNavigation();
  return (
    <AlertBoxWithButton
      title="本人確認をしましょう"
      text="絞り込みを利用するには本人確認書類の提出が必要です"
      buttonLabel="提出"
      onPress={() => navigation.navigate("MemberStatus")}
    />
  );
}

/**
 * Lies over the scroll view and not beneath it. The 200 of padding at the end of the scrolled
 * content is what lets the last input be pulled clear of this area, so the two must be changed
 * together.
 */
function SearchUserConditionBottomFixedArea({ disabled, onPress }: { disabled: boolean; onPress(): void }) {
  // Added to the button's own padding: an inset of 34 leaves 50 below the button, and no inset
  // leaves 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <Layout position="absolute" left={0} right={0} bottom={0} backgroundColor={theme.colors.background.base}>
      <Divider thickness={0.5} />
      <Layout px={SCREEN_PADDING_PX} pt={16} pb={16 + bottom}>
        <PrimaryButton buttonLabel="検索する" disabled={disabled} onPress={() => onPress()} />
      </Layout>
    </Layout>
  );
}
