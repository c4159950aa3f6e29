import { useState } from 'react';
import { Text, View } from 'react-native';
import { envConfig } from '@/core/settings/envConfig';
import { uniqueId } from '@/platform/uniqueId';
import { useRestAPIs } from '@/services/requests/useRestAPIs';
import { LargeButton } from '@/ui/components/LargeButton';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const path = 'test/pay';

const Payment = ({ name }: { name: string }) => {
  const { textHigh } = useTheme();
  const [heard, setHeard] = useState<string[]>([]);
  const hear = (outcome: string) => () => setHeard((before) => [...before, outcome]);
  const { postData } = useRestAPIs({
    onCompleted: hear('completed'),
    onFailed: hear('failed'),
    onTimeout: hear('not known'),
    onTransactionAuthorized: hear('authorized'),
    onTransactionRejected: hear('rejected'),
  });
  const pay = () =>
    postData({
      baseURL: envConfig.PAYMENTS_API_BASE_URL,
      path,
      data: { reference: uniqueId(), amount: 100 },
      otherData: { transactionType: 'TELCO_LOAD' },
    });
  return (
    <View style={{ gap: 8 }}>
      <LargeButton label={`Pay ${name}`} onPress={pay} buttonTestID={`test-payment-${name}`} />
      <Text testID={`test-payment-${name}-heard`} style={{ color: textHigh }}>
        {heard.join(', ') || 'nothing yet'}
      </Text>
    </View>
  );
};

/** Development builds: two payments that do nothing but pay, and what their caller hears of them. */
const TestPayment = () => (
  <SimpleTemplate screenName="TestPayment" headerTitle="Test payment">
    <View style={{ gap: 24, padding: 20 }}>
      <Payment name="one" />
      <Payment name="two" />
    </View>
  </SimpleTemplate>
);

export default TestPayment;
