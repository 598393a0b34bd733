// The icons that are lines of the lucide set. Each comes from its own module, so that only these are bundled.
import type { ComponentProps, ComponentType } from "react";
import ArrowDownUp from "lucide-react-native/icons/arrow-down-up";
import Award from "lucide-react-native/icons/award";
import Baby from "lucide-react-native/icons/baby";
import BadgeCheck from "lucide-react-native/icons/badge-check";
import Bell from "lucide-react-native/icons/bell";
import BellRing from "lucide-react-native/icons/bell-ring";
import BookHeart from "lucide-react-native/icons/book-heart";
import BookOpen from "lucide-react-native/icons/book-open";
import BookOpenText from "lucide-react-native/icons/book-open-text";
import Brain from "lucide-react-native/icons/brain";
import Briefcase from "lucide-react-native/icons/briefcase";
import BriefcaseBusiness from "lucide-react-native/icons/briefcase-business";
import Building2 from "lucide-react-native/icons/building-2";
import Cake from "lucide-react-native/icons/cake";
import Calendar from "lucide-react-native/icons/calendar";
import CalendarHeart from "lucide-react-native/icons/calendar-heart";
import Camera from "lucide-react-native/icons/camera";
import Car from "lucide-react-native/icons/car";
import Check from "lucide-react-native/icons/check";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Cigarette from "lucide-react-native/icons/cigarette";
import CircleQuestionMark from "lucide-react-native/icons/circle-question-mark";
import CircleStar from "lucide-react-native/icons/circle-star";
import CircleUserRound from "lucide-react-native/icons/circle-user-round";
import Clapperboard from "lucide-react-native/icons/clapperboard";
import Clock3 from "lucide-react-native/icons/clock-3";
import Copy from "lucide-react-native/icons/copy";
import Crown from "lucide-react-native/icons/crown";
import Droplet from "lucide-react-native/icons/droplet";
import Ellipsis from "lucide-react-native/icons/ellipsis";
import ExternalLink from "lucide-react-native/icons/external-link";
import Eye from "lucide-react-native/icons/eye";
import EyeOff from "lucide-react-native/icons/eye-off";
import FileUp from "lucide-react-native/icons/file-up";
import Flag from "lucide-react-native/icons/flag";
import Footprints from "lucide-react-native/icons/footprints";
import Gem from "lucide-react-native/icons/gem";
import Gift from "lucide-react-native/icons/gift";
import Globe from "lucide-react-native/icons/globe";
import GraduationCap from "lucide-react-native/icons/graduation-cap";
import HandHeart from "lucide-react-native/icons/hand-heart";
import HatGlasses from "lucide-react-native/icons/hat-glasses";
import Heart from "lucide-react-native/icons/heart";
import HeartHandshake from "lucide-react-native/icons/heart-handshake";
import HeartPlus from "lucide-react-native/icons/heart-plus";
import House from "lucide-react-native/icons/house";
import HouseHeart from "lucide-react-native/icons/house-heart";
import IdCard from "lucide-react-native/icons/id-card";
import ImageGlyph from "lucide-react-native/icons/image";
import Info from "lucide-react-native/icons/info";
import JapaneseYen from "lucide-react-native/icons/japanese-yen";
import Lock from "lucide-react-native/icons/lock";
import MapPin from "lucide-react-native/icons/map-pin";
import MapPinHouse from "lucide-react-native/icons/map-pin-house";
import MapPinned from "lucide-react-native/icons/map-pinned";
import Megaphone from "lucide-react-native/icons/megaphone";
import MessageCircle from "lucide-react-native/icons/message-circle";
import MessageCircleCheck from "lucide-react-native/icons/message-circle-check";
import MessagesSquare from "lucide-react-native/icons/messages-square";
import Mic from "lucide-react-native/icons/mic";
import MicOff from "lucide-react-native/icons/mic-off";
import Music from "lucide-react-native/icons/music";
import NotebookPen from "lucide-react-native/icons/notebook-pen";
import PersonStanding from "lucide-react-native/icons/person-standing";
import Phone from "lucide-react-native/icons/phone";
import Pin from "lucide-react-native/icons/pin";
import Plus from "lucide-react-native/icons/plus";
import ReceiptJapaneseYen from "lucide-react-native/icons/receipt-japanese-yen";
import Reply from "lucide-react-native/icons/reply";
import RotateCcw from "lucide-react-native/icons/rotate-ccw";
import Ruler from "lucide-react-native/icons/ruler";
import ScanFace from "lucide-react-native/icons/scan-face";
import SchoolGlyph from "lucide-react-native/icons/school";
import Search from "lucide-react-native/icons/search";
import Send from "lucide-react-native/icons/send";
import Settings from "lucide-react-native/icons/settings";
import Share from "lucide-react-native/icons/share";
import ShieldCheck from "lucide-react-native/icons/shield-check";
import ShieldUser from "lucide-react-native/icons/shield-user";
import ShoppingBag from "lucide-react-native/icons/shopping-bag";
import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import Smartphone from "lucide-react-native/icons/smartphone";
import Smile from "lucide-react-native/icons/smile";
import Sparkles from "lucide-react-native/icons/sparkles";
import Sticker from "lucide-react-native/icons/sticker";
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import Ticket from "lucide-react-native/icons/ticket";
import TreePalm from "lucide-react-native/icons/tree-palm";
import Triangle from "lucide-react-native/icons/triangle";
import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import Undo2 from "lucide-react-native/icons/undo-2";
import UserRoundPlus from "lucide-react-native/icons/user-round-plus";
import UserRoundStar from "lucide-react-native/icons/user-round-star";
import UsersRound from "lucide-react-native/icons/users-round";
import Utensils from "lucide-react-native/icons/utensils";
import Video from "lucide-react-native/icons/video";
import VideoOff from "lucide-react-native/icons/video-off";
import Volume2 from "lucide-react-native/icons/volume-2";
import VolumeX from "lucide-react-native/icons/volume-x";
import WalletGlyph from "lucide-react-native/icons/wallet";
import WashingMachine from "lucide-react-native/icons/washing-machine";
import Wine from "lucide-react-native/icons/wine";
import X from "lucide-react-native/icons/x";
import { View } from "react-native";
import { theme } from "../theme/colors";
import { decorative, type FilledIconProps, type IconProps } from "./iconProps";

const { icon, white } = theme.colors;

/**
 * `X` merely stands for the set: the glyphs used here share its component type, so each of them
 * fits `of`.
 */
type Glyph = typeof X;
type GlyphProps = ComponentProps<Glyph>;

/**
 * The one place where a glyph is drawn. The defaults of 24 and `icon.active` also apply when a
 * caller passes `undefined` outright, and the components below rely on that to hand on props they
 * were not given.
 */
function Line({ of: Glyph, size = 24, color = icon.active, style, ...rest }: GlyphProps & { of: Glyph }) {
  // The order of the props decides who wins. `rest` follows the stroke width, so a caller can
  // replace 1.5 or add a fill, a height or dashes. The styles are joined in an array instead of
  // replaced, so a caller's style adds to the `flexShrink` of `decorative` and does not drop it.
  return (
    <Glyph {...decorative} strokeWidth={1.5} {...rest} size={size} color={color} style={[decorative.style, style]} />
  );
}

/**
 * Makes a component out of a glyph and its fixed look. Call it at module level, as below: called
 * during a render, it would give a new component type each time, and React would unmount the old
 * icon and mount another.
 */
function plain(glyph: Glyph, defaults: GlyphProps = {}) {
  // Takes only `size` and `color` from its user. A fill, a stroke width or dashes can come from
  // `defaults` alone, so an icon that must vary them needs a component of its own, like
  // `HeartIcon`.
  return function PlainIcon({ size, color }: IconProps) {
    // The user's value comes first, then the one in `defaults`, then the one in `Line`.
    // `ClockIcon` without props is thus 20 in `icon.active`, and with a size of 32 it is 32. Since
    // `??` passes over only null and undefined, a size of 0 stays 0 here; `lenient` is there for
    // callers that mean otherwise.
    return <Line {...defaults} of={glyph} size={size ?? defaults.size} color={color ?? defaults.color} />;
  };
}

/** Takes a size of 0 and an empty colour as not given. */
function lenient(Icon: ComponentType<IconProps>) {
  // Wraps the icon from outside and turns such values into `undefined`, so that the defaults of
  // the wrapped icon apply. Like `plain`, it belongs at module level.
  return function LenientIcon({ size, color }: IconProps) {
    return <Icon size={size || undefined} color={color || undefined} />;
  };
}

/**
 * The background goes to the glyph's own box and is not part of the line, so it fills the whole
 * square behind the check.
 */
export function CheckIcon({ size = 24, color, backgroundColor }: IconProps & { backgroundColor?: string }) {
  // In check boxes and switches it is tiny, and the usual line would fade to a hair.
  const strokeWidth = size <= 16 ? 3 : 1.5;
  // Size 16 still gets the thick line and 17 the usual one. The width counts in the glyph's 24
  // units, so at size 16 a line of 3 comes out 2 points thick, where 1.5 would give 1.
  return <Line of={Check} size={size} color={color} strokeWidth={strokeWidth} style={{ backgroundColor }} />;
}

export function FlagIcon({ size, color }: IconProps) {
  // A size of 0 counts as not given. The number is settled here, not in `Line`, because the height
  // is worked out from it too.
  const width = size || 24;
  // A twentieth higher than wide: 24 gives a height of 25.2, which reaches the glyph through the
  // `rest` of `Line`.
  return <Line of={Flag} size={width} height={width + width / 20} color={color || undefined} />;
}

/**
 * Only the outline shows unless a `fillColor` is given; the two colours are independent.
 */
export function HeartIcon({ size, color, fillColor = "none" }: FilledIconProps) {
  return <Line of={Heart} size={size} color={color} fill={fillColor} />;
}

/**
 * The default colour is set here although `Line` has the same one, since the fill needs it as
 * well; `Line` would supply it for the stroke only.
 */
export function HungUpIcon({ size, color = icon.active }: IconProps) {
  // Transforms do not change the layout: at size 24 the handset looks about 20 long before the
  // turn, yet it still takes up 24 by 24 beside its neighbours.
  return (
    <View style={{ transform: [{ rotate: "135deg" }, { scale: 0.82 }] }}>
      <Line of={Phone} size={size} color={color} fill={color} />
    </View>
  );
}

/**
 * Here the stroke and the fill go by `borderColor` and `bgColor`; a `color` is not accepted.
 */
type PinIconProps = Pick<IconProps, "size"> & { borderColor?: string; bgColor?: string };

/**
 * The fill is opaque by default, so whatever lies behind the pin does not show through its head.
 */
export function PinIcon({ size, borderColor = icon.secondary, bgColor = white }: PinIconProps) {
  return <Line of={Pin} size={size} color={borderColor} fill={bgColor} />;
}

/**
 * Smaller than the usual 24 by default, and always in `icon.active`, since it takes no colour.
 */
export function SearchIcon({ size = 16 }: Pick<IconProps, "size">) {
  return <Line of={Search} size={size} />;
}

/**
 * From here on each name is tied to a glyph. Where several names share a picture, each is still a
 * component of its own, so the picture of one can change without touching the others.
 */
export const ActiveBellIcon = plain(BellRing);
/**
 * The white fill keeps the inside of the triangle white on a coloured ground. A caller can change
 * the red line but not this fill.
 */
export const AlertIcon = plain(TriangleAlert, { color: icon.error, fill: "#fff" });
export const AppealIcon = plain(Megaphone, { color: icon.primary });
export const AppearanceIcon = plain(ScanFace);
export const Approached = plain(ThumbsUp);
export const BackIcon = plain(Reply);
export const BirthPrefectureIcon = plain(House);
/**
 * A size of 0 gives 20 here; without `lenient` the icon would be drawn at 0.
 */
export const BirthdayIcon = lenient(plain(Cake, { size: 20 }));
export const Blood = plain(Droplet);
export const BookIcon = plain(BookOpen);
export const CalendarIcon = plain(Calendar);
export const CameraIcon = plain(Camera);
export const CarIcon = plain(Car);
export const CelebrityIcon = plain(CircleStar);
export const CertificationIcon = plain(BadgeCheck);
export const ChatIcon = plain(MessageCircle);
export const ChildrenExist = plain(Baby);
/**
 * The face is filled with white, so it stays white on any ground.
 */
export const ClockIcon = plain(Clock3, { size: 20, fill: "#fff" });
export const CloseIcon = plain(X);
export const CommunicationTypeIcon = plain(MessagesSquare);
export const CompanyIcon = plain(Building2);
export const CopyIcon = plain(Copy);
export const DateCalendarIcon = plain(CalendarHeart);
/**
 * Shares its picture with `DateCalendarIcon`; a change meant for both has to be made twice.
 */
export const DateIcon = plain(CalendarHeart);
export const DownIcon = plain(ChevronDown);
export const DrinkingIcon = plain(Wine);
export const EarthIcon = plain(Globe);
/**
 * Black instead of `icon.active`, with a line of 2 instead of 1.5. The width cannot be changed by
 * the user, the colour can.
 */
export const ExternalLinkIcon = plain(ExternalLink, { color: "#000000", strokeWidth: 2 });
export const EyeCloseIcon = plain(EyeOff);
export const EyeOpenIcon = plain(Eye);
export const FilterIcon = plain(SlidersHorizontal);
export const FoodIcon = plain(Utensils);
export const FootprintsIcon = plain(Footprints);
export const FriendIcon = plain(UserRoundPlus);
export const GearIcon = plain(Settings);
/**
 * With a size of 0 and no colour it comes out at 20 in `icon.error`.
 */
export const GiftIcon = lenient(plain(Gift, { size: 20, color: icon.error }));
/**
 * Two units of line, then three of gap, counted in the glyph's 24 units, so the dashes grow with
 * the size. `MyIineIcon` is the same heart with a full line.
 */
export const HeartDashedIcon = plain(Heart, { strokeDasharray: "2 3" });
export const Height = plain(Ruler);
export const HolidayIcon = plain(TreePalm);
export const HouseWork = plain(WashingMachine);
export const HousemateIcon = plain(HouseHeart);
export const IdentifierIcon = plain(IdCard);
/**
 * The same card as `IdentifierIcon`; nothing in the picture itself tells the two apart.
 */
export const IdentifyNotYetBadgeIcon = plain(IdCard);
export const ImageIcon = plain(ImageGlyph);
export const InactiveBellIcon = plain(Bell);
export const IncomeConfirmNotYetBadgeIcon = plain(ReceiptJapaneseYen);
export const IncomeIcon = plain(JapaneseYen);
export const InfoIcon = plain(Info);
/**
 * Defaults to the primary colour, where most icons in this list fall back to `icon.active`.
 */
export const InformationShieldIcon = plain(ShieldCheck, { color: icon.primary });
export const JobCategoryIcon = plain(BriefcaseBusiness);
export const JobCertifyNotYetBadgeIcon = plain(BriefcaseBusiness);
/**
 * One briefcase serves the three job names, so they look alike when shown side by side.
 */
export const JobIcon = plain(BriefcaseBusiness);
export const LeftIcon = plain(ChevronLeft);
export const LeisureIcon = plain(Briefcase);
export const LockIcon = plain(Lock);
export const MarriageHistory = plain(BookHeart);
export const MarriageView = plain(HeartHandshake);
export const MbtiIcon = plain(Brain);
export const MemberStatusIcon = plain(Gem);
export const MenuIcon = plain(Ellipsis);
export const MessageReadIcon = plain(MessageCircleCheck);
export const MicIcon = plain(Mic);
export const MicMuteIcon = plain(MicOff);
export const MusicIcon = plain(Music);
export const MyIineIcon = plain(Heart);
export const MypageIcon = plain(CircleUserRound);
export const PaidMemberBadge2Icon = plain(Gem);
export const PaidMemberBadgeIcon = plain(Crown);
/**
 * Starts at 18, so beside icons left at 24 it needs an explicit size to match.
 */
export const PersonalityIcon = plain(HandHeart, { size: 18 });
/**
 * A smartphone; the handset is `TelIcon`.
 */
export const PhoneIcon = plain(Smartphone);
export const PlaceIcon = plain(MapPin);
export const PlanIcon = plain(Crown);
/**
 * Twice the usual line width. The coloured disc with a plus is another icon, `PlusIcon` among the
 * drawn marks.
 */
export const PlusBoldIcon = plain(Plus, { strokeWidth: 3 });
export const QualificationIcon = plain(Award);
export const QuestionIcon = plain(CircleQuestionMark);
export const RecentDeliciousFoodIcon = plain(Utensils);
export const RecentFavoriteIcon = plain(Sparkles);
export const RecentPurchasedItemIcon = plain(ShoppingBag);
export const RecentViewedMovieIcon = plain(Clapperboard);
export const RecentVisitedTownIcon = plain(MapPinned);
export const ResidencePrefectureIcon = plain(MapPinHouse);
export const RightIcon = plain(ChevronRight);
export const SafetyCenterIcon = plain(ShieldUser);
/**
 * The glyph is imported under another name because the export takes `School` itself; `Wallet` does
 * the same.
 */
export const School = plain(SchoolGlyph);
export const SecretModeIcon = plain(HatGlasses);
export const SelfIntroductionIcon = plain(NotebookPen);
export const SendIcon = plain(Send);
/**
 * Has no defaults of its own, so a size of 0 falls through to the 24 of `Line`.
 */
export const ShareIcon = lenient(plain(Share));
export const SiblingIcon = plain(UsersRound);
export const SmokingIcon = plain(Cigarette);
export const SortIcon = plain(ArrowDownUp);
export const SpeakerIcon = plain(Volume2);
export const SpeakerMuteIcon = plain(VolumeX);
export const SpecialPickupIcon = plain(UserRoundStar);
export const StampIcon = plain(Smile);
export const StickerIcon = plain(Sticker);
export const SubmissionIcon = plain(FileUp);
/**
 * The handset that `HungUpIcon` turns and fills, here upright and in outline.
 */
export const TelIcon = plain(Phone);
/**
 * The outlined ticket of the set; the filled `TicketIcon` is drawn by hand among the marks.
 */
export const TicketOutlinedIcon = plain(Ticket);
export const TriangleIcon = plain(Triangle);
export const UndoIcon = plain(Undo2);
/**
 * A different arrow from `UndoIcon`, so the two are not interchangeable.
 */
export const UndoSkipIcon = plain(RotateCcw);
export const UniversityIcon = plain(GraduationCap);
export const VLStoryIcon = plain(BookOpenText);
export const VideoIcon = plain(Video);
export const VideoMuteIcon = plain(VideoOff);
export const Wallet = plain(WalletGlyph);
export const WantChildIcon = plain(HeartPlus);
export const Weight = plain(PersonStanding);
