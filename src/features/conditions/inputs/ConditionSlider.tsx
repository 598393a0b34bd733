/*
 * Joins a range of the condition to a slider that knows only positions. On the way in,
 * `positionsOf` turns the two end values into places among the stops; on the way out, each
 * position is looked up in `stops` again.
 */
import { Layout } from "~/ui/layout/Layout";
import {
  conditionRanges,
  endText,
  NOT_SPECIFIED,
  type Pair,
  positionsOf,
  type RangeName,
  rangeText,
} from "../model/ranges";
import { RangeSlider } from "./RangeSlider";
import { ChoiceText, type Heading, TitleRow } from "./TitleRow";

type Props = Heading & { range: RangeName; ends: Pair; disabled?: boolean; onChange(ends: Pair): void };

export function ConditionSlider({ title, iconName, range, ends, disabled, onChange }: Props) {
  // A position whose stop holds no value stands for an open end: the lower thumb then hands on
  // `openFrom` and the upper one `openTo`.
  const { stops, openFrom, openTo } = conditionRanges[range];
  return (
    <Layout role="group" aria-label={title} gap={16}>
      <TitleRow title={title} iconName={iconName}>
        <ChoiceText choice={rangeText(range, ends)} />
      </TitleRow>
      <RangeSlider
        label={title}
        stopCount={stops.length}
        positions={positionsOf(range, ends)}
        textOf={(position) => endText(range, stops[position] ?? openTo) || NOT_SPECIFIED}
        disabled={disabled}
        onChange={([from, to]) => onChange([stops[from] ?? openFrom, stops[to] ?? openTo])}
      />
    </Layout>
  );
}
