// Made by scripts/art/icons/build.ts
import { LineArtwork, type LineDrawing, type LineDrawingProps } from '../LineArtwork';
import type { LineIconName } from '../LineIconName';

/**
 * A capital M sets an absolute point on the 24 by 24 grid, and the small letters move relative to
 * the point reached so far. Here the shaft runs from (12,5) to (12,19), the pen jumps by (6,-6) to
 * (18,13), and both strokes of the head end at (12,19), so the arrow points down. A changed number
 * therefore shifts everything after it, up to the next capital letter. The props are spread last
 * and carry size, colour and style; their type has no d, so the path stays.
 */
const Arrow = (props: LineDrawingProps) => <LineArtwork d="M12 5l0 14m6-6l-6 6m-6-6l6 6" {...props} />;
/**
 * The ground line lies at y 21 and the beam at y 10. The roof rises from (5,6) to (12,3) and falls
 * to (19,6), and three short columns stand at x 8, 12 and 16 between the walls.
 */
const Bank = (props: LineDrawingProps) => <LineArtwork d="M3 21l18 0m-18-11l18 0m-16-4l7-3 7 3m-15 4l0 11m16-11l0 11m-12-7l0 3m4-3l0 3m4-3l0 3" {...props} />;
/**
 * The ground line stops at x 12.5 and the right wall at y 12.5, which clears the lower right
 * corner. The plus there is centred on (19,19): a bar from x 16 to 22 and, after the jump by
 * (-3,-3), a stroke from y 16 to 22.
 */
const BankAdd = (props: LineDrawingProps) => <LineArtwork d="M3 21h9.5m-9.5-11h18m-16-4l7-3 7 3m-15 4v11m16-11v2.5m-12 1.5v3m4-3v3m4-3v1m0 4h6m-3-3v6" {...props} />;
/**
 * The same path as BankAdd without its last jump and stroke, which leaves a minus. An edit to the
 * building has to be made in both to keep them alike.
 */
const BankRemove = (props: LineDrawingProps) => <LineArtwork d="M3 21h9.5m-9.5-11h18m-16-4l7-3 7 3m-15 4v11m16-11v2.5m-12 1.5v3m4-3v3m4-3v1m0 4h6" {...props} />;
/**
 * The bars are drawn left, right, middle, and stand 8, 12 and 16 units high. Neighbours share an
 * edge, at x 9 and x 15, so a bar cannot be widened alone without crossing the next one.
 */
const BarChartOne = (props: LineDrawingProps) => <LineArtwork d="M3 13a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-6m12-4a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-10m-6-4a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v14a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1l0-14m-5 15h14" {...props} />;
/**
 * Above the ground line the bars are single strokes that start at y 16 and go up by 3, 11 and 7.
 */
const BarChartThree = (props: LineDrawingProps) => <LineArtwork d="M4 20h16m-13.5-4v-3m5.5 3v-11m5.5 11v-7" {...props} />;
const BarChartTwo = (props: LineDrawingProps) => <LineArtwork d="M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2m3 14v-4m4 4v-10m4 10v-7" {...props} />;
/**
 * The first arc has its large-arc flag set and so takes the long way round from (10,3.2) to
 * (20.8,14). With the flag at 0 it would take the short way and most of the pie would be gone. The
 * second part is the loose slice, starting at (15,3.5).
 */
const Budget = (props: LineDrawingProps) => <LineArtwork d="M10 3.2a9 9 0 1 0 10.8 10.8 1 1 0 0 0-1-1h-6.8a2 2 0 0 1-2-2v-7a0.9 0.9 0 0 0-1-0.8m5 0.3a9 9 0 0 1 5.5 5.5h-4.5a1 1 0 0 1-1-1v-4.5" {...props} />;
const CalendarAdd = (props: LineDrawingProps) => <LineArtwork d="M12.5 21h-6.5a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v5m-4-9v4m-8-4v4m-4 4h16m-4 8h6m-3-3v6" {...props} />;
/**
 * After the frame closes at (4,7), the two rings hang at x 16 and x 8 from y 3 to 7, and the line
 * under the header runs at y 11.
 */
const Calendar = (props: LineDrawingProps) => <LineArtwork d="M4 7a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2v-12m12-4v4m-8-4v4m-4 4h16" {...props} />;
/**
 * The right side is 3 units longer than in CalendarAdd, v8 for v5, and the next jump makes up for
 * it with -12 for -9. Both land on (16,3), the top of the right ring; changing one number without
 * the other would move the rings, the header line and the minus.
 */
const CalendarRemove = (props: LineDrawingProps) => <LineArtwork d="M12.5 21h-6.5a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v8m-4-12v4m-8-4v4m-4 4h16m-4 8h6" {...props} />;
/**
 * The tick starts at (15,19), dips to (17,21) and rises to (21,17). CardSuccess ends in the same
 * three points.
 */
const CalendarSuccess = (props: LineDrawingProps) => <LineArtwork d="M11.5 21h-5.5a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v6m-4-10v4m-8-4v4m-4 4h16m-5 8l2 2 4-4" {...props} />;
/**
 * The mark ends in a line of length 0.01. The round caps that LineArtwork sets turn it into a dot
 * as wide as the stroke, 1.75 units; with flat caps it would all but vanish.
 */
const CalendarWarning = (props: LineDrawingProps) => <LineArtwork d="M12 21h-6a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v5.5m-4-9.5v4m-8-4v4m-4 4h16m-1 5v3m0 3v0.01" {...props} />;
/**
 * The stripe crosses at y 10. Below it lie a dot at (7,15) and a dash from x 11 to 13; the jump of
 * 3.99 makes up for the 0.01 that the dot has used.
 */
const Card = (props: LineDrawingProps) => <LineArtwork d="M3 8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3l0-8m0 2l18 0m-14 5l0.01 0m3.99 0l2 0" {...props} />;
const CardAdd = (props: LineDrawingProps) => <LineArtwork d="M12 19h-6a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5m-18-2.5h18m-14 5h0.01m3.99 0h1m4 4h6m-3-3v6" {...props} />;
/**
 * The pencil starts at (18.42,15.61), rounds its upper end to (21.39,18.58) and comes down to its
 * tip at (15,22). The closing z draws the last edge back to the start.
 */
const CardEdit = (props: LineDrawingProps) => <LineArtwork d="M12 19h-6a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5m-18-2.5h18m-14 5h0.01m3.99 0h1m6.42 0.61a2.1 2.1 0 0 1 2.97 2.97l-3.39 3.42h-3v-3z" {...props} />;
/**
 * The question mark is drawn from the bottom: first the dot at (19,22), then a jump of -3.01,
 * which takes back the dot's 0.01 and lands on y 19, then two arcs for the hook.
 */
const CardQuestion = (props: LineDrawingProps) => <LineArtwork d="M12 19h-6a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5m-18-2.5h18m-14 5h0.01m3.99 0h1m7 7v0.01m0-3.01a2.003 2.003 0 0 0 0.914-3.782 1.98 1.98 0 0 0-2.414 0.483" {...props} />;
const CardRemove = (props: LineDrawingProps) => <LineArtwork d="M12 19h-6a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5m-18-2.5h18m-14 5h0.01m3.99 0h1m4 4h6" {...props} />;
const CardSuccess = (props: LineDrawingProps) => <LineArtwork d="M12 19h-6a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5m-18-2.5h18m-14 5h0.01m3.99 0h1m3 4l2 2 4-4" {...props} />;
/**
 * The cross is two diagonals in the square from (17,17) to (22,22).
 */
const CardUnsuccessful = (props: LineDrawingProps) => <LineArtwork d="M12 19h-6a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5m-18-2.5h18m-14 5h0.01m3.99 0h1m10 7l-5-5m0 5l5-5" {...props} />;
const CardWarning = (props: LineDrawingProps) => <LineArtwork d="M12 19h-6a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5m-18-2.5h18m-14 5h0.01m3.99 0h1m7 1v3m0 3v0.01" {...props} />;
/**
 * The lower left corner is the one without an arc, which makes the tail of the bubble. Inside are
 * two dots for eyes at y 10 and an arc from (9,14) to (15,14). Its sweep flag of 0 bends it
 * downwards into a smile; a 1 would turn it upside down.
 */
const ChatBubbleFenu = (props: LineDrawingProps) => <LineArtwork d="M9 4h6a6 6 0 0 1 6 6v4a6 6 0 0 1-6 6h-12v-10a6 6 0 0 1 6-6m0.5 6h0.01m4.99 0h0.01m-5.51 4a4 4 0 0 0 6 0" {...props} />;
const ChatBubbleConfirm = (props: LineDrawingProps) => <LineArtwork d="M8 9h8m-8 4h6m-3.01 6.206l-2.99 1.794v-3h-2a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v6m-6 6l2 2 4-4" {...props} />;
/**
 * The second bubble is an open line that breaks off at (6,10) and starts at (14,15). The shapes
 * have no fill to hide what lies behind, so the part near the first bubble is left out of the
 * path.
 */
const ChatBubbleConversation = (props: LineDrawingProps) => <LineArtwork d="M21 14l-3-3h-7a1 1 0 0 1-1-1v-6a1 1 0 0 1 1-1h9a1 1 0 0 1 1 1v10m-7 1v2a1 1 0 0 1-1 1h-7l-3 3v-10a1 1 0 0 1 1-1h2" {...props} />;
/**
 * The path stops at (6,4), and z draws the top edge back to (18,4).
 */
const ChatBubbleEmpty = (props: LineDrawingProps) => <LineArtwork d="M18 4a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-5l-5 3v-3h-2a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3z" {...props} />;
/**
 * The dots come first, in the order middle, left, right. The jump of (2,-7.01) then leads from the
 * right dot to (18,4), where the same outline as in ChatBubbleEmpty begins.
 */
const ChatBubbleTypingOutline = (props: LineDrawingProps) => <LineArtwork d="M12 11v0.01m-4-0.01v0.01m8-0.01v0.01m2-7.01a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-5l-5 3v-3h-2a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3l12 0" {...props} />;
const ChatBubbleWarning = (props: LineDrawingProps) => <LineArtwork d="M8 9h8m-8 4h6m1 5h-2l-5 3v-3h-2a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v5.5m-2 3.5v3m0 3v0.01" {...props} />;
/**
 * Points down as drawn, from (6,9) through (12,15) to (18,9). LineIcon turns it by angle, so
 * rotate "left", -90 degrees, makes it point right, and "right" makes it point left.
 */
const Chevron = (props: LineDrawingProps) => <LineArtwork d="M6 9l6 6 6-6" {...props} />;
/**
 * The head is a circle of two half arcs, from (5,7) to (13,7) and back. A single arc cannot do
 * this, because SVG leaves out an arc that ends where it starts. The half circle at x 16 suggests
 * a second person behind the first.
 */
const ContactsAccepted = (props: LineDrawingProps) => <LineArtwork d="M5 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0m-2 14v-2c0-2.209 1.791-4 4-4h4c0.73 0 1.415 0.196 2.004 0.538m2.996-12.408a4 4 0 0 1 0 7.75m-1 8.12l2 2 4-4" {...props} />;
const ContactsAdd = (props: LineDrawingProps) => <LineArtwork d="M5 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0m-2 14v-2a4 4 0 0 1 4-4h4c0.96 0 1.84 0.338 2.53 0.901m2.47-12.771a4 4 0 0 1 0 7.75m0 8.12h6m-3-3v6" {...props} />;
const ContactsBlocked = (props: LineDrawingProps) => <LineArtwork d="M5 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0m-2 14v-2c0-2.209 1.791-4 4-4h4c0.703 0 1.363 0.181 1.937 0.499m3.063-12.369a4 4 0 0 1 0 7.75m0 8.12a3 3 0 1 0 6 0 3 3 0 1 0-6 0m1 2l4-4" {...props} />;
const ContactsProblem = (props: LineDrawingProps) => <LineArtwork d="M5 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0m-2 14v-2c0-2.209 1.791-4 4-4h4c2.209 0 4 1.791 4 4v2m1-17.87a4 4 0 0 1 0 7.75m3 5.12v3m0 3v0.01" {...props} />;
const ContactsRemove = (props: LineDrawingProps) => <LineArtwork d="M5 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0m-2 14v-2a4 4 0 0 1 4-4h4c0.948 0 1.818 0.33 2.504 0.88m2.496-12.75a4 4 0 0 1 0 7.75m0 8.12h6" {...props} />;
const ContactsSimple = (props: LineDrawingProps) => <LineArtwork d="M5 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0m-2 14v-2a4 4 0 0 1 4-4h4a4 4 0 0 1 4 4v2m1-17.87a4 4 0 0 1 0 7.75m5 10.12v-2a4 4 0 0 0-3-3.85" {...props} />;
const Cross = (props: LineDrawingProps) => <LineArtwork d="M18 6l-12 12m0-12l12 12" {...props} />;
/**
 * This is Like mirrored top to bottom about y 12: a start at (7,13) answers to (7,11) there,
 * vertical steps change sign, and the sweep flags flip. A change to one hand needs the mirrored
 * change in the other.
 */
const Dislike = (props: LineDrawingProps) => <LineArtwork d="M7 13v-8a1 1 0 0 0-1-1h-2a1 1 0 0 0-1 1v7a1 1 0 0 0 1 1h3a4 4 0 0 1 4 4v1a2 2 0 0 0 4 0v-5h3a2 2 0 0 0 2-2l-1-5a2 3 0 0 0-2-2h-7a3 3 0 0 0-3 3" {...props} />;
/**
 * Inside the ring of radius 9 the S runs from (14.8,9) to (9.2,15) in arcs of radius 2, and the
 * upright crosses it from y 7 to 17.
 */
const Dollar = (props: LineDrawingProps) => <LineArtwork d="M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0m11.8-3a2 2 0 0 0-1.8-1h-2a2 2 0 1 0 0 4h2a2 2 0 1 1 0 4h-2a2 2 0 0 1-1.8-1m2.8-8v10" {...props} />;
const Download = (props: LineDrawingProps) => <LineArtwork d="M4 17v2a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-2m-13-6l5 5 5-5m-5-7l0 12" {...props} />;
const DownloadInCircle = (props: LineDrawingProps) => <LineArtwork d="M3 12a9 9 0 1 0 18 0 9 9 0 0 0-18 0m5 0l4 4m0-8v8m4-4l-4 4" {...props} />;
const Edit = (props: LineDrawingProps) => <LineArtwork d="M7 7h-1a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2v-1m3.385-10.415a2.1 2.1 0 0 0-2.97-2.97l-8.415 8.385v3h3l8.385-8.415m-4.385-1.585l3 3" {...props} />;
/**
 * The blunt end spans 4 units each way, a chord of about 5.657. Its radius of 2.828 is half of
 * that, so the arc is an exact half circle.
 */
const EditPen = (props: LineDrawingProps) => <LineArtwork d="M4 20h4l10.5-10.5a2.828 2.828 0 1 0-4-4l-10.5 10.5v4m9.5-13.5l4 4" {...props} />;
const EmailRead = (props: LineDrawingProps) => <LineArtwork d="M3 9l9 6 9-6-9-6-9 6m18 0v10a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-10m0 10l6-6m6 0l6 6" {...props} />;
const EmailUnread = (props: LineDrawingProps) => <LineArtwork d="M3 7a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-10m0 0l9 6 9-6" {...props} />;
const ExclamationMark = (props: LineDrawingProps) => <LineArtwork d="M12 19v0.01m0-4.01v-10" {...props} />;
const FinanceReceipt = (props: LineDrawingProps) => <LineArtwork d="M5 21v-16a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3-2-2 2-2-2-2 2-2-2-3 2m4-14h6m-6 4h6m-2 4h2" {...props} />;
const Fingerprint = (props: LineDrawingProps) => <LineArtwork d="M18.9 7a8 8 0 0 1 1.1 5v1a6 6 0 0 0 0.8 3m-12.8-5a4 4 0 0 1 8 0v1a10 10 0 0 0 2 6m-6-7v2a14 14 0 0 0 2.5 8m-6.5-6a18 18 0 0 0 1.8 6m-4.9-2a22 22 0 0 1-0.9-7v-1a8 8 0 0 1 12-6.95" {...props} />;
const Fire = (props: LineDrawingProps) => <LineArtwork d="M12 10.941c2.333-3.308 0.167-7.823-1-8.941 0 3.395-2.235 5.299-3.667 6.706-1.43 1.408-2.333 3.294-2.333 5.588 0 3.704 3.134 6.706 7 6.706 3.866 0 7-3.002 7-6.706 0-1.712-1.232-4.403-2.333-5.588-2.084 3.353-3.257 3.353-4.667 2.235" {...props} />;
/**
 * The needle starts at (13.41,10.59), a little outside the hub of radius 1, and ends at (16,8).
 * The last arc is a quarter circle of radius 5 inside the ring.
 */
const Gauge = (props: LineDrawingProps) => <LineArtwork d="M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0m8 0a1 1 0 1 0 2 0 1 1 0 1 0-2 0m2.41-1.41l2.59-2.59m-9 4a5 5 0 0 1 5-5" {...props} />;
const GaugeAlt = (props: LineDrawingProps) => <LineArtwork d="M10 13a2 2 0 1 0 4 0 2 2 0 1 0-4 0m3.45-1.45l2.05-2.05m-9.1 10.5a9 9 0 1 1 11.2 0l-11.2 0" {...props} />;
/**
 * The ring is open between (20.98,12.5) and (12.5,20.98), and the plus sits in that gap.
 */
const GaugePlus = (props: LineDrawingProps) => <LineArtwork d="M12.5 20.98a9 9 0 1 1 8.48-8.48m-9.98-0.5a1 1 0 1 0 2 0 1 1 0 1 0-2 0m2.41-1.41l2.59-2.59m-9 4a5 5 0 0 1 5-5m4 12h6m-3-3v6" {...props} />;
const Heart = (props: LineDrawingProps) => <LineArtwork d="M19.5 12.572l-7.5 7.428-7.5-7.428a5 5 0 1 1 7.5-6.566 5 5 0 1 1 7.5 6.572" {...props} />;
/**
 * The slash comes last, from (3,3) to (21,21). The eye's outline is broken where the slash passes
 * through it, and of the pupil only an arc on one side is drawn.
 */
const Hide = (props: LineDrawingProps) => <LineArtwork d="M10.585 10.587a2 2 0 0 0 2.829 2.828m3.267 3.258a8.717 8.717 0 0 1-4.681 1.327c-3.6 0-6.6-2-9-6 1.272-2.12 2.712-3.678 4.32-4.674m2.86-1.146a9.055 9.055 0 0 1 1.82-0.18c3.6 0 6.6 2 9 6-0.666 1.11-1.379 2.067-2.138 2.87m-15.862-11.87l18 18" {...props} />;
const Home = (props: LineDrawingProps) => <LineArtwork d="M5 12l-2 0 9-9 9 9-2 0m-14 0v7a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-7m-10 9v-6a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v6" {...props} />;
const Like = (props: LineDrawingProps) => <LineArtwork d="M7 11v8a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1h3a4 4 0 0 0 4-4v-1a2 2 0 0 1 4 0v5h3a2 2 0 0 1 2 2l-1 5a2 3 0 0 1-2 2h-7a3 3 0 0 1-3-3" {...props} />;
const Link = (props: LineDrawingProps) => <LineArtwork d="M9 15l6-6m-4-3l0.463-0.536a5 5 0 0 1 7.071 7.072l-0.534 0.464m-5 5l-0.397 0.534a5.068 5.068 0 0 1-7.127 0 4.972 4.972 0 0 1 0-7.071l0.524-0.463" {...props} />;
/**
 * The door frame is open on the right between y 8 and y 16, so the arrow at y 12 passes through
 * without crossing a line.
 */
const LogOut = (props: LineDrawingProps) => <LineArtwork d="M14 8v-2a2 2 0 0 0-2-2h-7a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h7a2 2 0 0 0 2-2v-2m-5-4h12l-3-3m0 6l3-3" {...props} />;
const MapPin = (props: LineDrawingProps) => <LineArtwork d="M9 11a3 3 0 1 0 6 0 3 3 0 0 0-6 0m8.657 5.657l-4.243 4.243a2 2 0 0 1-2.827 0l-4.244-4.243a8 8 0 1 1 11.314 0" {...props} />;
const Minus = (props: LineDrawingProps) => <LineArtwork d="M5 12l14 0" {...props} />;
const Mobile = (props: LineDrawingProps) => <LineArtwork d="M6 5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-14m5-1h2m-1 13v0.01" {...props} />;
const MobileError = (props: LineDrawingProps) => <LineArtwork d="M13 21h-5a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v8m4 9l-5-5m0 5l5-5m-11-13h2m-1 13v0.01" {...props} />;
const MobileSuccess = (props: LineDrawingProps) => <LineArtwork d="M11.5 21h-3.5a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v9.5m-7-10.5h2m-1 13v0.01m3 1.99l2 2 4-4" {...props} />;
/**
 * The arrow runs down from (19,16) to (19,22), with its head at the lower end. MoneyOut draws the
 * same shaft upwards and puts the head at y 16, so the two differ in direction and hardly in the
 * note itself.
 */
const MoneyIn = (props: LineDrawingProps) => <LineArtwork d="M9 12a3 3 0 1 0 6 0 3 3 0 0 0-6 0m3.126 6h-7.126c-1.105 0-2-0.895-2-2v-8c0-1.105 0.895-2 2-2h14c1.105 0 2 0.895 2 2v4.535m-3-0.535h0.01m-12.01 0h0.01m12.99 4v6m3-3l-3 3-3-3" {...props} />;
const MoneyOut = (props: LineDrawingProps) => <LineArtwork d="M9 12a3 3 0 1 0 6 0 3 3 0 0 0-6 0m3.126 6h-7.126c-1.105 0-2-0.895-2-2v-8c0-1.105 0.895-2 2-2h14c1.105 0 2 0.895 2 2v4.536m-3-0.536h0.01m-12.01 0h0.01m12.99 10v-6m3 3l-3-3-3 3" {...props} />;
const NotificationAdd = (props: LineDrawingProps) => <LineArtwork d="M12.5 17h-8.5a4 4 0 0 0 2-3v-3a7 7 0 0 1 4-6 2 2 0 1 1 4 0 7 7 0 0 1 4 6v1m-9 5v1a3 3 0 0 0 3.51 2.957m3.49-1.957h6m-3-3v6" {...props} />;
const NotificationClear = (props: LineDrawingProps) => <LineArtwork d="M13 17h-9a4 4 0 0 0 2-3v-3a7 7 0 0 1 4-6 2 2 0 1 1 4 0 7 7 0 0 1 4 6v2m-9 4v1a3 3 0 0 0 4.194 2.753m8.806 1.247l-5-5m0 5l5-5" {...props} />;
const NotificationDefault = (props: LineDrawingProps) => <LineArtwork d="M10 5a2 2 0 1 1 4 0 7 7 0 0 1 4 6v3a4 4 0 0 0 2 3h-16a4 4 0 0 0 2-3v-3a7 7 0 0 1 4-6m-1 12v1a3 3 0 0 0 6 0v-1" {...props} />;
/**
 * The jump of (-12,-14) leads from the clapper's end at (15,17) to (3,3), where the slash starts.
 * The dome is left open at the upper left, where the slash cuts through it.
 */
const NotificationMute = (props: LineDrawingProps) => <LineArtwork d="M9.346 5.353c0.21-0.129 0.428-0.246 0.654-0.353a2 2 0 1 1 4 0 7 7 0 0 1 4 6v3m-1 3h-13a4 4 0 0 0 2-3v-3a6.996 6.996 0 0 1 1.273-3.707m1.727 9.707v1a3 3 0 0 0 6 0v-1m-12-14l18 18" {...props} />;
const NotificationRemove = (props: LineDrawingProps) => <LineArtwork d="M12.5 17h-8.5a4 4 0 0 0 2-3v-3a7 7 0 0 1 4-6 2 2 0 1 1 4 0 7 7 0 0 1 4 6v3c0.047 0.386 0.149 0.758 0.3 1.107m-9.3 1.893v1a3 3 0 0 0 3.504 2.958m3.496-1.958h6" {...props} />;
const NotificationTick = (props: LineDrawingProps) => <LineArtwork d="M11.5 17h-7.5a4 4 0 0 0 2-3v-3a7 7 0 0 1 4-6 2 2 0 1 1 4 0 7 7 0 0 1 4 6v3c0.016 0.129 0.037 0.256 0.065 0.382m-9.065 2.618v1a3 3 0 0 0 2.502 2.959m3.498-1.959l2 2 4-4" {...props} />;
/**
 * The badge is a circle of radius 0.9 around (18.5,5.5). Half the stroke, 0.875, reaches almost to
 * its centre, so it looks like a solid dot although nothing is filled.
 */
const NotificationUnread = (props: LineDrawingProps) => <LineArtwork d="M13.5 4.3a2 2 0 0 0-3.5 0.7 7 7 0 0 0-4 6v3a4 4 0 0 1-2 3h16a4 4 0 0 1-2-3v-2.5m-9 5.5v1a3 3 0 0 0 6 0v-1m2.6-11.5a0.9 0.9 0 1 0 1.8 0 0.9 0.9 0 1 0-1.8 0" {...props} />;
const NotificationWarning = (props: LineDrawingProps) => <LineArtwork d="M15 17h-11a4 4 0 0 0 2-3v-3a7 7 0 0 1 4-6 2 2 0 1 1 4 0 7 7 0 0 1 4 6v1.5m-9 4.5v1a3 3 0 0 0 6 0v-1m4-1v3m0 3v0.01" {...props} />;
const PadlockLocked = (props: LineDrawingProps) => <LineArtwork d="M5 13a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-6m6 3a1 1 0 1 0 2 0 1 1 0 0 0-2 0m-3-5v-4a4 4 0 1 1 8 0v4" {...props} />;
/**
 * The shackle rises one unit higher than in PadlockLocked, to y 6 before its arc, and ends at
 * (16,6) without a right leg. That missing leg is what shows the lock as open.
 */
const PadlockUnlocked = (props: LineDrawingProps) => <LineArtwork d="M5 13a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2l0-6m6 3a1 1 0 1 0 2 0 1 1 0 1 0-2 0m-3-5v-5a4 4 0 0 1 8 0" {...props} />;
const Pause = (props: LineDrawingProps) => <LineArtwork d="M6 6a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-12m8 0a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1l0-12" {...props} />;
const PiggyBank = (props: LineDrawingProps) => <LineArtwork d="M15 11v0.01m-9.827-2.632a3 3 0 1 1 4.656-1.377m6.171-3.001v3.803a6.019 6.019 0 0 1 2.658 3.197h1.341a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-1.342c-0.336 0.95-0.907 1.8-1.658 2.473v2.027a1.5 1.5 0 0 1-3 0v-0.583a6.04 6.04 0 0 1-1 0.083h-4a6.04 6.04 0 0 1-1-0.083v0.583a1.5 1.5 0 0 1-3 0v-2l0-0.027a6 6 0 0 1 4-10.473h2.5l4.5-3" {...props} />;
/**
 * The third side returns to (7,4) without a z, and the round caps cover the join.
 */
const Play = (props: LineDrawingProps) => <LineArtwork d="M7 4v16l13-8-13-8" {...props} />;
const Plus = (props: LineDrawingProps) => <LineArtwork d="M12 5l0 14m-7-7l14 0" {...props} />;
/**
 * The bow uses arcs with two radii, 4.8 across and 8 down, which meet at the knot in (12,8); the
 * outer ends are half circles of radius 2.5.
 */
const Present = (props: LineDrawingProps) => <LineArtwork d="M3 9a1 1 0 0 1 1-1h16a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-16a1 1 0 0 1-1-1l0-2m9-1l0 13m7-9v7a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-7m2.5-4a2.5 2.5 0 0 1 0-5 4.8 8 0 0 1 4.5 5 4.8 8 0 0 1 4.5-5 2.5 2.5 0 0 1 0 5" {...props} />;
const ReceiptDollarBill = (props: LineDrawingProps) => <LineArtwork d="M5 21v-16a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16l-3-2-2 2-2-2-2 2-2-2-3 2m9.8-13a2 2 0 0 0-1.8-1h-2a2 2 0 1 0 0 4h2a2 2 0 1 1 0 4h-2a2 2 0 0 1-1.8-1m2.8-8v10" {...props} />;
const Safe = (props: LineDrawingProps) => <LineArtwork d="M3 6a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3v-12m6 6a3 3 0 1 0 6 0 3 3 0 1 0-6 0m0.75-2.25l-1.75-1.75m6.25 1.75l1.75-1.75m-1.75 6.25l1.75 1.75m-6.25-1.75l-1.75 1.75" {...props} />;
const Scanning = (props: LineDrawingProps) => <LineArtwork d="M7 12h10m-14-5v-2a2 2 0 0 1 2-2h2m-4 14v2a2 2 0 0 0 2 2h2m10-18h2a2 2 0 0 1 2 2v2m-4 14h2a2 2 0 0 0 2-2v-2" {...props} />;
/**
 * The handle runs from (21,21) to (15,15). The lens has its centre at (10,10) and radius 7, so at
 * 45 degrees its edge lies at about 14.95 and the two touch.
 */
const Search = (props: LineDrawingProps) => <LineArtwork d="M3 10a7 7 0 1 0 14 0 7 7 0 1 0-14 0m18 11l-6-6" {...props} />;
const Send = (props: LineDrawingProps) => <LineArtwork d="M10 14l11-11m0 0l-6.5 18a0.55 0.55 0 0 1-1 0l-3.5-7-7-3.5a0.55 0.55 0 0 1 0-1l18-6.5" {...props} />;
const Settings = (props: LineDrawingProps) => <LineArtwork d="M10.325 4.317c0.426-1.756 2.924-1.756 3.35 0a1.724 1.724 0 0 0 2.573 1.066c1.543-0.94 3.31 0.826 2.37 2.37a1.724 1.724 0 0 0 1.065 2.572c1.756 0.426 1.756 2.924 0 3.35a1.724 1.724 0 0 0-1.066 2.573c0.94 1.543-0.826 3.31-2.37 2.37a1.724 1.724 0 0 0-2.572 1.065c-0.426 1.756-2.924 1.756-3.35 0a1.724 1.724 0 0 0-2.573-1.066c-1.543 0.94-3.31-0.826-2.37-2.37a1.724 1.724 0 0 0-1.065-2.572c-1.756-0.426-1.756-2.924 0-3.35a1.724 1.724 0 0 0 1.066-2.573c-0.94-1.543 0.826-3.31 2.37-2.37 1 0.608 2.296 0.07 2.572-1.065m-1.325 7.683a3 3 0 1 0 6 0 3 3 0 0 0-6 0" {...props} />;
const Show = (props: LineDrawingProps) => <LineArtwork d="M10 12a2 2 0 1 0 4 0 2 2 0 0 0-4 0m11 0c-2.4 4-5.4 6-9 6-3.6 0-6.6-2-9-6 2.4-4 5.4-6 9-6 3.6 0 6.6 2 9 6" {...props} />;
const Snowflake = (props: LineDrawingProps) => <LineArtwork d="M10 4l2 1 2-1m-2-2v6.5l3 1.72m2.928-3.952l0.134 2.232 1.866 1.232m0.732-2.732l-5.629 3.25 0.01 3.458m4.887 0.56l-1.866 1.232-0.134 2.232m2.732-0.732l-5.629-3.25-2.99 1.738m1.959 4.512l-2-1-2 1m2 2v-6.5l-3-1.72m-2.928 3.952l-0.134-2.232-1.866-1.232m-0.732 2.732l5.629-3.25-0.01-3.458m-4.887-0.56l1.866-1.232 0.134-2.232m-2.732 0.732l5.629 3.25 2.99-1.738" {...props} />;
const StarExplode = (props: LineDrawingProps) => <LineArtwork d="M12 2.5l2 4.6 4.7-1.8-1.8 4.7 4.6 2-4.6 2 1.8 4.7-4.7-1.8-2 4.6-2-4.6-4.7 1.8 1.8-4.7-4.6-2 4.6-2-1.8-4.7 4.7 1.8z" {...props} />;
const Star = (props: LineDrawingProps) => <LineArtwork d="M12 17.75l-6.172 3.245 1.179-6.873-5-4.867 6.9-1 3.086-6.253 3.086 6.253 6.9 1-5 4.867 1.179 6.873-6.158-3.245" {...props} />;
const Trash = (props: LineDrawingProps) => <LineArtwork d="M4 7l16 0m-10 4l0 6m4-6l0 6m-9-10l1 12a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2l1-12m-10 0v-3a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v3" {...props} />;
/**
 * The lid is a slanted line from (4,7.5) to (18.5,3.6), a tilt of about 15 degrees, and the handle
 * follows the same slant.
 */
const TrashOpen = (props: LineDrawingProps) => <LineArtwork d="M5.5 10.5l0.7 8.7a2 2 0 0 0 2 1.8h7.6a2 2 0 0 0 2-1.8l0.7-8.7m-13.5 0h14m-9 3.5v3.5m4-3.5v3.5m-10-10l14.5-3.9m-9.2 2.5l-0.3-1.1a1.5 1.5 0 0 1 1.1-1.8l1.9-0.5a1.5 1.5 0 0 1 1.8 1.1l0.3 1.1" {...props} />;
/**
 * The plus is drawn before the shoulders, so its numbers stand in the middle of the path here and
 * at the end in the contact icons.
 */
const UserAdd = (props: LineDrawingProps) => <LineArtwork d="M8 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0m8 12h6m-3-3v6m-13-1v-2a4 4 0 0 1 4-4h4" {...props} />;
const UserDelete = (props: LineDrawingProps) => <LineArtwork d="M8 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0m-2 14v-2a4 4 0 0 1 4-4h3.5m8.5 7l-5-5m0 5l5-5" {...props} />;
const UserProfile = (props: LineDrawingProps) => <LineArtwork d="M8 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0m-2 14v-2a4 4 0 0 1 4-4h4a4 4 0 0 1 4 4v2" {...props} />;
const UserRemove = (props: LineDrawingProps) => <LineArtwork d="M8 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0m-2 14v-2a4 4 0 0 1 4-4h4c0.348 0 0.686 0.045 1.009 0.128m0.991 3.872h6" {...props} />;
const UserSuccess = (props: LineDrawingProps) => <LineArtwork d="M8 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0m-2 14v-2a4 4 0 0 1 4-4h4m1 4l2 2 4-4" {...props} />;
const UserWarning = (props: LineDrawingProps) => <LineArtwork d="M8 7a4 4 0 1 0 8 0 4 4 0 0 0-8 0m-2 14v-2a4 4 0 0 1 4-4h4c0.348 0 0.686 0.045 1.008 0.128m3.992 0.872v3m0 3v0.01" {...props} />;
/**
 * The arcs share the dot at (12,18) as their centre. With radius 4 the inner one starts 2.828 to
 * the left and above, at (9.172,15.172); radius 8 gives (6.343,12.343). The outermost is a curve
 * that comes close to radius 12.
 */
const WifiConnected = (props: LineDrawingProps) => <LineArtwork d="M12 18l0.01 0m-2.838-2.828a4 4 0 0 1 5.656 0m-8.485-2.829a8 8 0 0 1 11.314 0m-14.142-2.828c4.686-4.687 12.284-4.687 17 0" {...props} />;
/**
 * The inner arc is whole, while the two outer ones are split into pieces around the slash, which
 * again runs from (3,3) to (21,21).
 */
const WifiDisconnected = (props: LineDrawingProps) => <LineArtwork d="M12 18l0.01 0m-2.838-2.828a4 4 0 0 1 5.656 0m-8.485-2.829a7.963 7.963 0 0 1 3.864-2.14m4.163 0.155a7.965 7.965 0 0 1 3.287 2m-14.142-2.843a12 12 0 0 1 3.544-2.455m3.101-0.92a12 12 0 0 1 10.325 3.374m-17.485-6.514l18 18" {...props} />;
const Withdraw = (props: LineDrawingProps) => <LineArtwork d="M6 9h-1a2 2 0 0 1-2-2v-1a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v1a2 2 0 0 1-2 2h-1m-11-2h10v10m-10-10v10m5-6v9m-3-3l3 3 3-3" {...props} />;

/**
 * The Record type demands an entry for each LineIconName and rejects other keys, so names and
 * drawings cannot drift apart unnoticed. LineIcon searches by these keys and not by the component
 * names, which may differ: cardQuestions draws CardQuestion.
 */
export const lineDrawings: Record<LineIconName, LineDrawing> = {
  arrow: Arrow,
  bank: Bank,
  bankAdd: BankAdd,
  bankRemove: BankRemove,
  barChartOne: BarChartOne,
  barChartThree: BarChartThree,
  barChartTwo: BarChartTwo,
  budget: Budget,
  calendarAdd: CalendarAdd,
  calendar: Calendar,
  calendarRemove: CalendarRemove,
  calendarSuccess: CalendarSuccess,
  calendarWarning: CalendarWarning,
  card: Card,
  cardAdd: CardAdd,
  cardEdit: CardEdit,
  cardQuestions: CardQuestion,
  cardRemove: CardRemove,
  cardSuccess: CardSuccess,
  cardUnsuccessful: CardUnsuccessful,
  cardWarning: CardWarning,
  chatBubbleFenu: ChatBubbleFenu,
  chatBubbleConfirm: ChatBubbleConfirm,
  chatBubbleConversation: ChatBubbleConversation,
  chatBubbleEmpty: ChatBubbleEmpty,
  chatBubbleTypingOutline: ChatBubbleTypingOutline,
  chatBubbleWarning: ChatBubbleWarning,
  chevron: Chevron,
  contactsAccepted: ContactsAccepted,
  contactsAdd: ContactsAdd,
  contactsBlocked: ContactsBlocked,
  contactsProblem: ContactsProblem,
  contactsRemove: ContactsRemove,
  contactsSimple: ContactsSimple,
  cross: Cross,
  dislike: Dislike,
  dollar: Dollar,
  download: Download,
  downloadInCircle: DownloadInCircle,
  edit: Edit,
  editPen: EditPen,
  emailRead: EmailRead,
  emailUnread: EmailUnread,
  exclamationMark: ExclamationMark,
  financeReceipt: FinanceReceipt,
  fingerprint: Fingerprint,
  fire: Fire,
  gauge: Gauge,
  gaugeAlt: GaugeAlt,
  gaugePlus: GaugePlus,
  heart: Heart,
  hide: Hide,
  home: Home,
  like: Like,
  link: Link,
  logOut: LogOut,
  mapPin: MapPin,
  minus: Minus,
  mobile: Mobile,
  mobileError: MobileError,
  mobileSuccess: MobileSuccess,
  moneyIn: MoneyIn,
  moneyOut: MoneyOut,
  notificationAdd: NotificationAdd,
  notificationClear: NotificationClear,
  notificationDefault: NotificationDefault,
  notificationMute: NotificationMute,
  notificationRemove: NotificationRemove,
  notificationTick: NotificationTick,
  notificationUnread: NotificationUnread,
  notificationWarning: NotificationWarning,
  padlockLocked: PadlockLocked,
  padlockUnlocked: PadlockUnlocked,
  pause: Pause,
  piggyBank: PiggyBank,
  play: Play,
  plus: Plus,
  present: Present,
  receiptDollarBill: ReceiptDollarBill,
  safe: Safe,
  scanning: Scanning,
  search: Search,
  send: Send,
  settings: Settings,
  show: Show,
  snowflake: Snowflake,
  starExplode: StarExplode,
  star: Star,
  trash: Trash,
  trashOpen: TrashOpen,
  userAdd: UserAdd,
  userDelete: UserDelete,
  userProfile: UserProfile,
  userRemove: UserRemove,
  userSuccess: UserSuccess,
  userWarning: UserWarning,
  wifiConnected: WifiConnected,
  wifiDisconnected: WifiDisconnected,
  withdraw: Withdraw,
};
