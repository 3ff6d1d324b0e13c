/*
 * Draws the illustrations, brand icons, card marks, placeholders, store buttons and a QR code. It
 * holds no state: the module-level arrays are mapped to components on each render, and most groups
 * share one wrapping row style. To show another picture of a kind that has an array, add an entry
 * there; the markup needs no change.
 */
import { View } from 'react-native';
import { ButtonAppStoreSvg, ButtonPlayStoreSvg } from '../buttons/ButtonAppStoreSvg';
import {
  IconEzeep,
  IconFlow,
  IconGoogle,
  IconIntercom,
  IconIronWifi,
  IconKakaoPay,
  IconKisi,
  IconMailchimp,
  IconPayBox,
  IconProxy,
  IconSaltoKs,
  IconStripe,
  IconTwilio,
  IconWayForPay,
  IconZendesk,
} from '../icons/brands';
import { BankAccountSvg, CardSvg } from '../illustrations/CardSvg';
import { Celebration } from '../illustrations/Celebration';
import { Door } from '../illustrations/Door';
import {
  IllustrationStatusFailureSvg,
  IllustrationStatusSuccessSvg,
} from '../illustrations/IllustrationStatusSuccessSvg';
import { PhotoPlaceholder } from '../media/PhotoPlaceholder';
import { QRCodeView } from '../media/QRCodeView';
import { KitSection } from './KitSection';

/**
 * The literal types from as const let each entry be passed as a scene name. The "nook" scene stays
 * out of the list because it is drawn with isStanding and a smaller size.
 */
const scenes = ['lounge', 'meeting', 'booth', 'hall', 'empty', 'unplugged'] as const;
/**
 * Holds the components themselves, not elements, so the map can give each its size. The callback's
 * parameter is capitalised because JSX reads a lowercase tag as a built-in element.
 */
const brands = [
  IconEzeep,
  IconFlow,
  IconGoogle,
  IconIronWifi,
  IconKakaoPay,
  IconKisi,
  IconMailchimp,
  IconPayBox,
  IconProxy,
  IconSaltoKs,
  IconStripe,
  IconWayForPay,
  IconIntercom,
  IconTwilio,
  IconZendesk,
];
/**
 * These strings are also the React keys, so each may appear once. The bank account types are
 * mapped separately, as another component draws them.
 */
const cards = ['visa', 'mastercard', 'americanExpress', 'diners', 'discover', 'jcb', 'unionPay', 'other'];
/**
 * Without as const, 'row' and 'wrap' would widen to string and no longer fit the style type. On a
 * screen 390 wide, the padding leaves 358: three doors of 110 with two gaps take 354, so a fourth
 * wraps.
 */
const line = { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 } as const;

export function KitPictures() {
  return (
    <KitSection title="Pictures and marks">
      <View style={line}>
        {scenes.map((scene) => (
          <Door height={130} key={scene} scene={scene} width={110} />
        ))}
        <Door height={96} isStanding scene="nook" width={88} />
      </View>
      <View style={{ alignItems: 'center', padding: 16 }}>
        <Celebration />
      </View>
      <View style={line}>
        {brands.map((Brand, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes.
          <Brand key={index} size={40} />
        ))}
      </View>
      <View style={line}>
        {cards.map((type) => (
          <CardSvg key={type} size={40} type={type} />
        ))}
        {['ach', 'sepa', 'auBecs'].map((type) => (
          <BankAccountSvg key={type} size={40} type={type} />
        ))}
      </View>
      <View style={line}>
        {['Ann', 'Ben', 'Clara', 'Dmitri', 'Eva', 'Finn'].map((name) => (
          <PhotoPlaceholder diameter={40} key={name} label={name} />
        ))}
        <IllustrationStatusSuccessSvg />
        <IllustrationStatusFailureSvg />
      </View>
      <View style={line}>
        <ButtonAppStoreSvg href="https://fernhill.example" />
        <ButtonPlayStoreSvg href="https://fernhill.example" />
      </View>
      <QRCodeView value="https://fernhill.example/suite" />
    </KitSection>
  );
}
