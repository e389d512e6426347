import {sandboxAddress} from '#/platform/sandboxAddress';

const withSlash = (address: string) => address.replace(/\/*$/, '/');
const withoutSlash = (address: string) => address.replace(/\/*$/, '');

/** The sandbox's address. It is the default for the addresses of the back end and its websites. */
const sandbox = withSlash(process.env.EXPO_PUBLIC_SANDBOX_ADDRESS || sandboxAddress);

/**
 * The addresses, keys and ids that can differ between builds of the app. `.env.example` explains them. The
 * bundler only replaces variables whose full name is in the code, such as
 * `process.env.EXPO_PUBLIC_BRANCH_KEY`.
 */
export const settings = {
  /** Whether the app uses the sandbox as its back end. */
  hasSandbox: !process.env.EXPO_PUBLIC_BACK_END_ADDRESS,
  backEndAddress: withSlash(process.env.EXPO_PUBLIC_BACK_END_ADDRESS || sandbox),
  /** The back end of the marketplace: its catalogue, carts and orders. */
  commerceAddress: withoutSlash(process.env.EXPO_PUBLIC_COMMERCE_ADDRESS || `${sandbox}commerce`),
  /** The marketplace's website, with a page for each product. */
  storefrontAddress: withoutSlash(
    process.env.EXPO_PUBLIC_STOREFRONT_ADDRESS || `${sandbox}storefront`,
  ),
  websiteAddress: withoutSlash(process.env.EXPO_PUBLIC_WEBSITE_ADDRESS || `${sandbox}website`),
  rejectionHelpAddress:
    process.env.EXPO_PUBLIC_REJECTION_HELP_ADDRESS ||
    'https://ayuda.tavu.example/solicitud-rechazada',
  paymentHelpAddress:
    process.env.EXPO_PUBLIC_PAYMENT_HELP_ADDRESS || 'https://ayuda.tavu.example/pagos',
  vipPlusTermsAddress:
    process.env.EXPO_PUBLIC_VIP_PLUS_TERMS_ADDRESS || 'https://ayuda.tavu.example/zuz-evuz',
  /** The server for logos that are neither part of the app nor sent by the back end. */
  staticImageAddress: withSlash(
    process.env.EXPO_PUBLIC_STATIC_IMAGE_ADDRESS || 'https://imagenes.tavu.example',
  ),
  /**
   * The hosts of Tavu's checkout pages, which open on a shop's website. The app sends the user's access token to
   * these pages, so a release must not have a development host.
   */
  checkoutHosts: [
    process.env.EXPO_PUBLIC_CHECKOUT_HOST || 'pago.tavu.example',
    process.env.EXPO_PUBLIC_DEVELOPMENT_CHECKOUT_HOST,
  ].filter(Boolean),
  googleWalletAddress:
    process.env.EXPO_PUBLIC_GOOGLE_WALLET_ADDRESS || 'https://pay.google.com/gp/w/home',
  /** The billing address of virtual cards for which the back end sends none. */
  billingAddress:
    process.env.EXPO_PUBLIC_BILLING_ADDRESS ||
    'Calle Cenzontle 100, Los Volcanes, 06000 Ciudad de México',
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '0000000000',
  supportWhatsAppNumber: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP_NUMBER || '525500000000',
  supportEmailAddress: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_ADDRESS || 'ayuda@tavu.example',

  googleServicesFile: {
    android: process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_ANDROID,
    ios: process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS,
  },
  googleCloudProjectNumber: process.env.EXPO_PUBLIC_GOOGLE_CLOUD_PROJECT_NUMBER,
  stripePublishableKey: process.env.EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY,
  sift: {
    accountId: process.env.EXPO_PUBLIC_SIFT_ACCOUNT_ID,
    beaconKey: process.env.EXPO_PUBLIC_SIFT_BEACON_KEY,
    address: process.env.EXPO_PUBLIC_SIFT_ADDRESS || 'https://api3.siftscience.com',
  },
  branchKey: process.env.EXPO_PUBLIC_BRANCH_KEY,
  /** Links with this prefix open in the app. */
  linkAddress: `https://${process.env.EXPO_PUBLIC_LINK_DOMAIN || 'links.tavu.example'}/`,
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID,
  aws: {
    region: process.env.EXPO_PUBLIC_AWS_REGION || 'us-east-1',
    identityPoolId: process.env.EXPO_PUBLIC_AWS_IDENTITY_POOL_ID,
    personalizeTrackingId: process.env.EXPO_PUBLIC_AWS_PERSONALIZE_TRACKING_ID,
    kinesisStreamName: process.env.EXPO_PUBLIC_AWS_KINESIS_STREAM_NAME || 'durerezoduZezorid-eviv',
  },
};
