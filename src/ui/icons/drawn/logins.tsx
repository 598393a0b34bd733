// The marks of the services that members sign in with.
import Svg, { Path } from "react-native-svg";
import { decorative, type IconProps } from "../iconProps";
import { Drawing } from "./Drawing";

export function AppleIcon({ size = 24 }: Pick<IconProps, "size">) {
  return (
    <Drawing box={[24, 24]} size={size}>
      <Path
        d="M12.2 7.3c1 0 2.2-1.1 3.9-1.1 1.5 0 3.1.7 4.1 2.2-1.5.9-2.4 2.3-2.4 4.1 0 2 1.2 3.7 3 4.5-.9 2.6-2.9 5.7-4.9 5.7-1.4 0-2-.9-3.6-.9s-2.3.9-3.6.9C6.1 22.7 3 17.6 3 13.2c0-4.4 2.7-6.9 5.4-6.9 1.6 0 2.8 1 3.8 1zM12 6.1c-.2-2.4 1.9-4.9 4.4-5.1.3 2.5-1.9 5.2-4.4 5.1z"
        fill="#231815"
      />
    </Drawing>
  );
}

const balloon =
  "M12 1.5c6.3 0 11.5 4.1 11.5 9.3 0 2.1-.8 3.9-2.5 5.7-2.3 2.7-7.6 6-8.8 6.5-1.2.5-1-.3-1-.6l.2-1.2c.1-.8-.2-1.1-1-1.2C4.8 19.3.5 15.4.5 10.8.5 5.6 5.7 1.5 12 1.5z";
const letters =
  "M4.2 8.2h1.2v4.3h2.3v1.2H4.2zM8.5 8.2h1.2v5.5H8.5z" +
  "M10.7 8.2h1.2l2.4 3.3V8.2h1.2v5.5h-1.2l-2.4-3.3v3.3h-1.2z" +
  "M16.5 8.2H20v1.2h-2.3v.95H20v1.2h-2.3v.95H20v1.2h-3.5z";

/** White, for the service's green. The figure keeps its 24 points, whatever the size of its frame. */
export function LineIcon({ size = 24 }: Pick<IconProps, "size">) {
  return (
    <Svg {...decorative} width={size} height={size}>
      <Path d={balloon + letters} fill="#fff" fillRule="evenodd" />
    </Svg>
  );
}
