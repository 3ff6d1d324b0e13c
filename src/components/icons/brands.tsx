/*
 * Gives each service's mark a component of its own, so that callers pass just a size and perhaps a
 * style. All of them go through `SquareMark`, which makes width and height equal, and on to
 * `SvgMark`, which loads the drawings on first use and keeps the space free until then.
 */
import { type MarkProps, SquareMark } from '../illustrations/SvgMark';

// The services that a location or a network can be connected to.
export const IconEzeep = (props: MarkProps) => <SquareMark {...props} name="ezeep" />;
/**
 * `name` stands after the spread, so that nothing in the props can replace it.
 */
export const IconFlow = (props: MarkProps) => <SquareMark {...props} name="flow" />;
export const IconGoogle = (props: MarkProps) => <SquareMark {...props} name="google" />;
export const IconIntercom = (props: MarkProps) => <SquareMark {...props} name="intercom" />;
export const IconIronWifi = (props: MarkProps) => <SquareMark {...props} name="ironWifi" />;
export const IconKakaoPay = (props: MarkProps) => <SquareMark {...props} name="kakaoPay" />;
export const IconKisi = (props: MarkProps) => <SquareMark {...props} name="kisi" />;
export const IconMailchimp = (props: MarkProps) => <SquareMark {...props} name="mailchimp" />;
export const IconPayBox = (props: MarkProps) => <SquareMark {...props} name="payBox" />;
export const IconProxy = (props: MarkProps) => <SquareMark {...props} name="proxy" />;
export const IconSaltoKs = (props: MarkProps) => <SquareMark {...props} name="saltoKs" />;
export const IconStripe = (props: MarkProps) => <SquareMark {...props} name="stripe" />;
export const IconTwilio = (props: MarkProps) => <SquareMark {...props} name="twilio" />;
export const IconWayForPay = (props: MarkProps) => <SquareMark {...props} name="wayForPay" />;
export const IconZendesk = (props: MarkProps) => <SquareMark {...props} name="zendesk" />;
