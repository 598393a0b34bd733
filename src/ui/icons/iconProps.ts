export type IconProps = { size?: number; color?: string };

/** The ground shape behind the ink. */
export type FilledIconProps = IconProps & { fillColor?: string };

/** For the root of every drawing: screen readers skip it, and a long text beside it does not squeeze it. */
export const decorative = { "aria-hidden": true, style: { flexShrink: 0 } } as const;
