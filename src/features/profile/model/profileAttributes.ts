/*
 * Supplies labels and choices for profile attributes. Both option lists are built once, when the
 * module loads, and leave out "None", so a picker fed from them cannot offer it.
 */
import { type BodyShape, type CommunicationTypeEnum, Mbti, WantChild } from "~/api/generated";
import { enumI18n } from "~/member/labels/labels";
import { enumToOptions } from "~/member/master/options";

export const getBodyShapeLabel = (bodyShape: BodyShape) => enumI18n("BodyShape", bodyShape);

export const getCommunicationTypeLabel = (type: CommunicationTypeEnum) => enumI18n("CommunicationTypeEnum", type);

export const MBTI_OPTIONS = enumToOptions(Mbti, "Mbti").filter(({ value }) => value !== "None");

export const WANT_CHILD_OPTIONS = enumToOptions(WantChild, "WantChild").filter(({ value }) => value !== "None");
