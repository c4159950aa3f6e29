import { type ComponentType, useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Brivo } from './Brivo';
import { BrivoOutline } from './BrivoOutline';
import { BrivoWallet, type WalletStyle } from './BrivoWallet';
import { illustrationNames as names } from './illustrationNames';
import type { DrawingProps } from './scene';
import { ZTBrivo } from './ZTBrivo';
import { ZTCoin } from './ZTCoin';
import { ZTFailed } from './ZTFailed';
import { ZTLedra } from './ZTLedra';
import { ZTPending } from './ZTPending';
import { ZTSystemError } from './ZTSystemError';

type Drawing = ComponentType<DrawingProps & { color?: string; primaryColor?: string; secondaryColor?: string }>;

interface Row {
  /** Set it for a drawing that stands beside text or must appear without a network. It loads together with the app. */
  drawing?: Drawing;
  /** Loads the drawing when it is first shown. Either `load` or `drawing` has to be set. */
  load?: () => Promise<Drawing>;
  /** Only for a drawing that always has the same size. */
  size?: { width: number; height: number };
  margin?: ViewStyle;
  /** Returns the props that give the drawing this colour. */
  tint?: (color: string) => object;
}

const below = { marginBottom: 12 };
const raised = { marginTop: -2 };
const asColor = (color: string) => ({ color });

const rows: Readonly<Record<string, Row>> = {
  [names.SUCCESS]: { load: async () => (await import('./ZTSuccess')).ZTSuccess },
  [names.FAILED]: { drawing: ZTFailed },
  [names.PROCESSING]: { load: async () => (await import('./ZTProcessing')).ZTProcessing },
  [names.PENDING]: { drawing: ZTPending },
  [names.NO_RESULT]: { load: async () => (await import('./ZTNoResult')).ZTNoResult },
  [names.SYSTEM_ERROR]: { drawing: ZTSystemError, margin: below },
  [names.SECURITY]: { load: async () => (await import('./ZTSecurity')).ZTSecurity, margin: below },
  [names.UNLOCK]: { load: async () => (await import('./ZTUnlock')).ZTUnlock, margin: { marginTop: 20 } },
  [names.CONNECT]: { load: async () => (await import('./ZTConnect')).ZTConnect, margin: below },
  [names.MANAGING_STORE]: { load: async () => (await import('./ZTManagingStore')).ZTManagingStore },
  [names.PHOTO_STORE]: { load: async () => (await import('./ZTPhotoStore')).ZTPhotoStore },
  [names.APP_PERMISSIONS]: { load: async () => (await import('./ZTAppPermissions')).ZTAppPermissions },
  [names.PAPER_DOCUMENTS]: { load: async () => (await import('./ZTPaperDocuments')).ZTPaperDocuments, margin: below },
  [names.TRACKING]: { load: async () => (await import('./ZTTracking')).ZTTracking },
  [names.PACKING]: { load: async () => (await import('./ZTPacking')).ZTPacking },
  [names.DELIVERED]: { load: async () => (await import('./ZTDelivered')).ZTDelivered },
  [names.PHOTO_QR]: { load: async () => (await import('./ZTPhotoQR')).ZTPhotoQR },
  [names.PAYMENTS]: { load: async () => (await import('./ZTPayments')).ZTPayments },
  [names.INTERACT_SUKI]: { load: async () => (await import('./ZTInteractSuki')).ZTInteractSuki, margin: below },
  [names.INTERACT_AGENTS]: { load: async () => (await import('./ZTInteractAgents')).ZTInteractAgents },
  [names.INTERACT_SHIPPER]: { load: async () => (await import('./ZTInteractShipper')).ZTInteractShipper },
  [names.REWARD]: {
    load: async () => (await import('./ZTReward')).ZTReward,
    margin: below,
    tint: (primaryColor) => ({ primaryColor }),
  },
  [names.INFO]: { load: async () => (await import('./ZTInfo')).ZTInfo, size: { width: 196, height: 124 } },
  [names.LOCATION]: { load: async () => (await import('./ZTLocation')).ZTLocation },
  [names.BRI_VO_WALLET]: { drawing: BrivoWallet },
  [names.MISSION_REWARDS]: { load: async () => (await import('./ZTMissionRewards')).ZTMissionRewards, margin: below },
  [names.IN_APP_ALERT]: { load: async () => (await import('./ZTInAppAlert')).ZTInAppAlert, margin: below },
  [names.BRIVO_OUTLINE]: { drawing: BrivoOutline, margin: raised, tint: asColor },
  [names.BRIVO]: { drawing: Brivo, margin: raised },
  [names.BRIVO_FILL]: {
    drawing: Brivo,
    margin: raised,
    tint: (color) => ({ primaryColor: color, secondaryColor: color }),
  },
  [names.LEDRA_ICON]: { drawing: ZTLedra, tint: asColor },
  [names.SHOP_QUESTION]: {
    load: async () => (await import('./ZTShopQuestion')).ZTShopQuestion,
    size: { width: 56, height: 58 },
  },
  [names.ALL_SHOPS]: { load: async () => (await import('./ZTAllShops')).ZTAllShops, margin: below },
  [names.BRIVO_WALLET_INSUFFICIENT]: {
    load: async () => (await import('./BrivoWalletInsufficient')).BrivoWalletInsufficient,
  },
  [names.ZT_TOC_REWARDS]: { load: async () => (await import('./ZTTOCRewards')).ZTTOCRewards },
  [names.ZT_COIN]: { drawing: ZTCoin, margin: below },
  [names.BRIVO_WALLET]: { drawing: ZTBrivo, tint: asColor },
  [names.VUDARUR]: { load: async () => (await import('./ZTVudarur')).ZTVudarur },
  [names.LOAD_AND_BILLS]: { load: async () => (await import('./ZTLoadAndBills')).ZTLoadAndBills },
  [names.CASH]: { load: async () => (await import('./ZTCash')).ZTCash },
  [names.STORE]: { load: async () => (await import('./ZTStore')).ZTStore },
  [names.CLUB]: { load: async () => (await import('./ZTClub')).ZTClub },
  [names.PROMO_LIMIT]: { load: async () => (await import('./ZTPromoLimit')).ZTPromoLimit },
};

const loaded = new Map<string, Drawing>();
/** The wait before a failed download is tried again, in milliseconds. */
const pause = 5000;

const useDrawing = (icon: string) => {
  const { drawing = loaded.get(icon), load } = rows[icon] ?? {};
  const [, redraw] = useState('');
  useEffect(() => {
    if (drawing || !load) return;
    let isShown = true;
    const keep = (arrived: Drawing) => {
      loaded.set(icon, arrived);
      if (isShown) redraw(icon);
    };
    // If the drawing fails to load, try again later. Don't show an error, because the words beside the drawing say the
    // same as the drawing.
    const fetchDrawing = () => {
      if (isShown) load().then(keep, () => setTimeout(fetchDrawing, pause));
    };
    fetchDrawing();
    return () => {
      isShown = false;
    };
  }, [icon, drawing, load]);
  return drawing;
};

interface Props {
  /** A value of `illustrationNames`. With any other text, nothing is drawn. */
  icon?: string;
  iconStyle?: WalletStyle;
  width?: number;
  height?: number;
  color?: string;
}

/** One of the app's illustrations, in the colours of the theme. */
export const ZTIcons = ({ icon = '', iconStyle, width = 196, height = 124, color = '' }: Props) => {
  const Drawing = useDrawing(icon);
  const row = rows[icon];
  if (!row) return null;
  const size = row.size ?? { width, height };
  const style = { ...row.margin, ...iconStyle };
  if (!Drawing) return <View style={[size, style]} />;
  return <Drawing {...size} iconStyle={style} {...row.tint?.(color)} />;
};
