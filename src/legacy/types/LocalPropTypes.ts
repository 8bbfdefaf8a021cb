/*
 * Collects the shapes of four neighbouring modules under the names that the props go by, so a
 * component can look up the type of a prop, as in LocalPropTypes['card']. It consists of types
 * alone and checks nothing at run time. Account data comes as immutable maps, read with get,
 * whereas several component props are plain objects.
 */
import type {
  AutorechargePropTypes,
  BillingAddressPropTypes,
  CardPropTypes,
  CreditPackPropTypes,
  MePropTypes,
  PayPalPropTypes,
  ProductPricePropTypes,
  TransactionPropTypes,
  WalletPropTypes,
} from './accountShapes';
import type {
  ButtonPropTypes,
  ChildrenPropTypes,
  DialogPropTypes,
  HistoryPropTypes,
  I18nPropTypes,
  InputMetaPropTypes,
  InputPropTypes,
  LocationPropTypes,
  RequestMakerPropTypes,
  SpinnerPropTypes,
  StylePropTypes,
  ToastPropTypes,
} from './componentShapes';
import type {
  CustomerPhonePropTypes,
  CustomerPropTypes,
  MerchantPhonePropTypes,
  MerchantQuotePropTypes,
  NotificationPropTypes,
  QuotePricePropTypes,
  ReplyPropTypes,
  ReviewPropTypes,
  UploadPropTypes,
} from './conversationShapes';
import type {
  MerchantTagJobPreferenceAnswerPropTypes,
  MerchantTagJobPreferencePropTypes,
  MerchantTagJobPreferenceQuestionPropTypes,
  MerchantTagPricePoliciesPropTypes,
  MerchantTagPricePolicyAnswerPropTypes,
  MerchantTagPricePolicyPricePropTypes,
  MerchantTagPricePolicyQuestionPropTypes,
  MerchantTagPropTypes,
} from './merchantTagShapes';

/** What the components of the older application expect of the props that many of them share. */
export type LocalPropTypes = {
  autorecharge: AutorechargePropTypes;
  billingAddress: BillingAddressPropTypes;
  /**
   * A plain object, so its flavour is read as a property and not with get.
   */
  button: ButtonPropTypes;
  card: CardPropTypes;
  /**
   * Whatever React can render, including text, null and lists.
   */
  children: ChildrenPropTypes;
  creditPack: CreditPackPropTypes;
  customer: CustomerPropTypes;
  customerPhone: CustomerPhonePropTypes;
  dialog: DialogPropTypes;
  history: HistoryPropTypes;
  i18n: I18nPropTypes;
  /**
   * What useField returns as input; inputMeta is the separate type for the field's meta.
   */
  input: InputPropTypes;
  inputMeta: InputMetaPropTypes;
  /**
   * Written out here as a plain object. The spinner may be missing, so check for it before reading
   * its size.
   */
  loaders: { spinner?: SpinnerPropTypes };
  location: LocationPropTypes;
  me: MePropTypes;
  merchantPhone: MerchantPhonePropTypes;
  merchantQuote: MerchantQuotePropTypes;
  merchantTag: MerchantTagPropTypes;
  merchantTagJobPreference: MerchantTagJobPreferencePropTypes;
  merchantTagJobPreferenceAnswer: MerchantTagJobPreferenceAnswerPropTypes;
  merchantTagJobPreferenceQuestion: MerchantTagJobPreferenceQuestionPropTypes;
  merchantTagPricePolicies: MerchantTagPricePoliciesPropTypes;
  merchantTagPricePolicyAnswer: MerchantTagPricePolicyAnswerPropTypes;
  merchantTagPricePolicyPrice: MerchantTagPricePolicyPricePropTypes;
  merchantTagPricePolicyQuestion: MerchantTagPricePolicyQuestionPropTypes;
  notification: NotificationPropTypes;
  paypal: PayPalPropTypes;
  /**
   * The same shape is nested in creditPack and autorecharge, so a change to it reaches those as
   * well.
   */
  productPrice: ProductPricePropTypes;
  quotePrice: QuotePricePropTypes;
  reply: ReplyPropTypes;
  requestMaker: RequestMakerPropTypes;
  review: ReviewPropTypes;
  /**
   * Always an array, even for a single style.
   */
  style: StylePropTypes;
  toast: ToastPropTypes;
  transaction: TransactionPropTypes;
  upload: UploadPropTypes;
  wallet: WalletPropTypes;
};
