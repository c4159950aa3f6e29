import { useCallback, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ItemInCart } from '@/cart/components/lines/ItemInCart';
import { loadProductsByIds } from '@/catalog/requests/loadProductsByIds';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ParcelRecord } from '@/contract/records/order';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { useFocusCheck } from '@/core/screenFocus';
import { usePending } from '@/core/usePending';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import type { SetProductsList } from '@/goods/components/adding/changeLine';
import { toCartEntry } from '@/goods/rules/cart/lines/cartEntry';
import { withQuantity } from '@/goods/rules/cart/lines/lineQuantity';
import { GET_PRODUCTS_INPUT_PARAMS } from '@/goods/rules/productConstants';
import { reportReturnClick } from '@/orders/components/returns/reportReturnClick';
import { orderTexts } from '@/orders/orderTexts';
import { postToGoogleSheets } from '@/orders/requests/postToGoogleSheets';
import { returnTexts as texts } from '@/orders/returnTexts';
import type { ReturnEntry } from '@/orders/routes';
import { isReturnPending, returnableEntries } from '@/orders/rules/returns';
import { recordFault, refusalOf } from '@/services/requests/requestFailure';
import { useLoad } from '@/services/requests/useLoad';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { Separator } from '@/ui/components/Separator';
import { FAIcon } from '@/ui/icons/FAIcon';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { Toast } from '@/ui/overlays/Toast';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.Consignment.ReturnsSKUPage;
const noChoice: Readonly<Record<string, ReturnEntry>> = {};

const loadEntries = async (parcel: ParcelRecord) => {
  const wanted = (parcel.items ?? []).flatMap(({ product_id }) => product_id ?? []);
  const { items } = await loadProductsByIds({ input: GET_PRODUCTS_INPUT_PARAMS.ID, wanted, canBeStored: true });
  return returnableEntries(parcel, items);
};

const Line = () => <Separator height={1} marginRight={14} />;

/** Lets the owner choose how many units of each delivered item go back. */
const ReturnsList = ({ route: { params }, navigation }: ScreenProps<'ReturnsList'>) => {
  const styles = useStyles();
  const { orderDetails } = params;
  const { reference_id = '', delivery_date } = orderDetails;
  const loaded = useLoad(() => loadEntries(orderDetails), reference_id);
  const [chosen, setChosen] = useDraft(`return of ${reference_id}`, noChoice);
  const { pending, waitFor } = usePending();
  const isOnScreen = useFocusCheck();

  const offered = loaded.data;
  const rows = useMemo(
    () => offered?.map(({ productInfo }) => toCartEntry(productInfo, { quantity: 0, discount: 0 })) ?? [],
    [offered],
  );
  const list = rows.map((row) => ({ ...row, ...chosen[row.productInfo.id] }));
  const setProductsList: SetProductsList = useCallback(
    (update) =>
      setChosen((before) => {
        const after = update(rows.map((row) => ({ ...row, ...before[row.productInfo.id] })));
        return Object.fromEntries((after as ReturnEntry[]).map((row) => [row.productInfo.id, row]));
      }),
    [rows],
  );
  const returned = list.filter(({ quantity }) => quantity > 0);

  const send = async () => {
    // The owner may have already sent a return of this parcel from another open list.
    if (isReturnPending(reference_id)) return navigation.replace('ProcessingReturns', params);
    let noted: Awaited<ReturnType<typeof postToGoogleSheets>>;
    try {
      noted = await postToGoogleSheets(reference_id, returned);
    } catch (error) {
      recordFault(error);
      return Toast({ message: refusalOf(error) ?? texts.NOT_CONFIRMED });
    }
    if (!isOnScreen()) return Toast({ message: texts.WEVE_RECEIVED_YOUR_REQUEST, kind: 'good' });
    const returnDetails = noted.flatMap(({ id, qty }) => {
      const row = rows.find(({ productInfo }) => productInfo.id === id);
      return row ? withQuantity(row, toNumber(qty)) : [];
    });
    // The request is sent, so the back button must not lead to the list again.
    navigation.reset({ index: 0, routes: [{ name: 'ReturnConfirmation', params: { returnDetails } }] });
  };
  const confirm = () => {
    reportReturnClick(screenName, 'CONFIRM_RETURN');
    waitFor(texts.CONFIRM_RETURN, send);
  };
  return (
    <SimpleTemplate headerTitle={texts.RETURN_UNSOLD_ITEMS} screenName={screenName} showCartButton={false}>
      <View style={styles.order}>
        <View style={styles.holder}>
          <FAIcon icon={iconNames.ARROW_RIGHT_ARROW_LEFT} size={14} color={styles.icon.color} />
        </View>
        <View>
          <Text style={styles.number}>{orderTexts.ORDER_NUMBER + reference_id}</Text>
          <Text style={styles.date}>
            {`${orderTexts.DATE_DELIVERED} ${delivery_date ? formatDate(delivery_date, dateFormats.dddMMMD) : ''}`}
          </Text>
        </View>
      </View>
      <Text style={styles.title}>{texts.ILAGAY_KUNG_ILAN_ANG_I_RE_RETURN}</Text>
      <LoadedList
        loaded={loaded}
        data={list}
        keyExtractor={({ productInfo }) => productInfo.id}
        renderItem={({ item, index }) => (
          <ItemInCart item={item} index={index} setProductsList={setProductsList} currentScreen={screenName} />
        )}
        ItemSeparatorComponent={Line}
        empty={<ZTEmptyList message={texts.NOTHING_TO_RETURN} />}
        failedText={texts.ITEMS_NOT_LOADED}
      />
      <ScreenFoot>
        <LargeButton
          label={texts.CONFIRM_RETURN}
          onPress={confirm}
          isDisabled={!returned.length}
          buttonTestID="confirm-return-btn"
        />
      </ScreenFoot>
      {pending ? (
        <View style={styles.cover}>
          <ZTLoader />
        </View>
      ) : null}
    </SimpleTemplate>
  );
};

export default ReturnsList;

const useStyles = createStyles((theme) => ({
  order: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 12, paddingHorizontal: 14 },
  holder: {
    ...Containers.columnCenterCenter,
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: theme.consignmentBG,
  },
  icon: { color: theme.consignmentBG2 },
  number: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  date: { ...Typography.semiBoldText, ...TextSize.note, color: theme.textMid },
  title: { ...Typography.boldText, ...TextSize.lead, paddingVertical: 8, paddingHorizontal: 14, color: theme.textHigh },
  cover: {
    ...StyleSheet.absoluteFill,
    ...Containers.columnCenterCenter,
    opacity: 0.8,
    backgroundColor: theme.background,
  },
}));
