import { Text, View } from 'react-native';
import { LedraServiceTypeIds } from '@/contract/credit';
import { iconNames } from '@/contract/names/iconNames';
import { currencySign } from '@/core/settings/currency';
import { amountRoundedDownWithCommas, getFormattedPesos } from '@/core/values/money';
import { texts } from '@/credit/loanCenter/texts';
import {
  type CreditLineLook,
  type CreditLineState,
  isCreditDeactivated,
  isCreditLocked,
  isCreditNotActivated,
  isCreditNotEnabled,
  REVOLVING_LINES_STATE,
} from '@/credit/rules/creditStates';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { LineTitle, wordsColor } from './LineTitle';

export interface CardPartProps {
  serviceTypeId?: string;
  status?: CreditLineState;
  creditConfig: CreditLineLook;
}

const { SERVICE_TYPE_VUDARUR, SERVICE_TYPE_CASHLOAN } = LedraServiceTypeIds;

/** The upper part of a credit line's card: the name, and a text about the line's state. */
export const CardHeader = ({
  serviceTypeId = SERVICE_TYPE_VUDARUR,
  status = REVOLVING_LINES_STATE.NOT_ENABLED,
  creditConfig,
  label = '',
}: CardPartProps & { label?: string }) => {
  const styles = useStyles();
  const { header = {}, color, image = '', availableLimit = 0 } = creditConfig;
  const title = [styles.title, { color: wordsColor(color, useTheme()) }];
  const isOff = isCreditNotEnabled(status);

  const body = () => {
    if (isOff) {
      return (
        <Text style={styles.text}>
          {`${texts.GET_UP_TO} `}
          <Text style={styles.strong}>{getFormattedPesos(header.amount, false)}</Text>
          {` ${header.subLabel ?? ''}`}
          {serviceTypeId === SERVICE_TYPE_VUDARUR && (
            <Text style={styles.strong}>{` ${texts.THREE_HUNDRED_SUPPLIERS}`}</Text>
          )}
        </Text>
      );
    }
    if (isCreditNotActivated(status)) {
      const [whole, centavos] = amountRoundedDownWithCommas({ amount: availableLimit, type: 'normal' });
      const unit = serviceTypeId === SERVICE_TYPE_CASHLOAN ? texts.INSTANT_CASH : texts.CREDIT;
      return (
        <>
          <Text style={styles.text}>{texts.YOU_HAVE}</Text>
          <Text style={styles.amount}>{`${currencySign}${whole}.${centavos} ${unit}`.toLowerCase()}</Text>
        </>
      );
    }
    const isDeactivated = isCreditDeactivated(status);
    if (!isDeactivated && !isCreditLocked(status)) return null;
    return (
      <View style={styles.note}>
        <FAIcon icon={isDeactivated ? iconNames.CIRCLE_XMARK : iconNames.LOCK} size={14} color={styles.off.color} />
        <Text style={styles.off}>{header.subLabel}</Text>
      </View>
    );
  };
  return (
    <View style={styles.header}>
      <View style={styles.words}>
        {isOff ? (
          <Text style={title}>{label}</Text>
        ) : (
          <LineTitle serviceTypeId={serviceTypeId} creditConfig={creditConfig} label={label} size={20} style={title} />
        )}
        {body()}
      </View>
      <ZTIcons icon={image} width={110} height={110} iconStyle={styles.picture} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  header: { minHeight: 96, paddingTop: 14, paddingLeft: 14 },
  words: { gap: 6, paddingRight: 116 },
  title: { ...Typography.boldText, flexShrink: 1, fontSize: 17, lineHeight: 24 },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  strong: { ...Typography.boldText, color: theme.textHigh },
  amount: { ...Typography.boldText, fontSize: 20, lineHeight: 28, color: theme.textHigh },
  note: { ...Containers.rowStartStart, gap: 6 },
  off: { ...Typography.regularText, ...TextSize.row, flexShrink: 1, color: theme.textDisabled },
  picture: { position: 'absolute', top: -6, right: 0 },
}));
