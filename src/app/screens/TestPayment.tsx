import { useState } from 'react';
import { Text, View } from 'react-native';
import { graphqlPayments, PAY_TEST, restPayments } from '@/app/testPaymentKinds';
import { envConfig } from '@/core/settings/envConfig';
import { settlePayments } from '@/services/payments/earlierPayments';
import type { PaymentKind, PaymentOutcome, PaymentRequest } from '@/services/payments/paymentKind';
import { usePayment } from '@/services/payments/usePayment';
import { useResultInFront } from '@/services/payments/useResultInFront';
import { typedSum } from '@/services/payments/useTerms';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const amount = 100;

const byRest = (reference: string): PaymentRequest => ({
  baseURL: envConfig.PAYMENTS_API_BASE_URL,
  path: 'test/pay',
  data: { reference, amount },
});

const byGraphql = (reference: string): PaymentRequest => ({
  query: PAY_TEST,
  variables: { reference, amount },
  location: 'PAY_TEST',
});

interface PaymentProps<Answer> {
  name: string;
  kind: PaymentKind<Answer>;
  request: (reference: string) => PaymentRequest;
}

/** Draws nothing. The result already stands on this screen. */
const ResultInFront = ({ reference }: { reference: string }) => {
  useResultInFront(reference);
  return null;
};

const Payment = <Answer,>({ name, kind, request }: PaymentProps<Answer>) => {
  const { textHigh } = useTheme();
  const [heard, setHeard] = useState<string[]>([]);
  const [reference, setReference] = useState('');
  const hear = (outcome: string, { isEarlier, payment }: PaymentOutcome<Answer, undefined>) => {
    setHeard((before) => [...before, isEarlier ? `${outcome} before` : outcome]);
    setReference(payment.reference);
  };
  const { pay, isPaying } = usePayment(kind, {
    onPaid: (outcome) => hear(outcome.answer ? 'paid' : 'proved', outcome),
    onNotPaid: (outcome) => hear(outcome.reason ?? 'not paid', outcome),
    onNotKnown: (outcome) => hear('not known', outcome),
  });
  return (
    <View style={{ gap: 8 }}>
      <LargeButton
        label={`Pay ${name}`}
        onPress={() => pay({ terms: typedSum, payee: name, amount, request })}
        buttonTestID={`test-payment-${name}`}
      />
      <Text testID={`test-payment-${name}-heard`} style={{ color: textHigh }}>
        {heard.join(', ') || (isPaying ? 'under way' : 'nothing yet')}
      </Text>
      <ResultInFront key={heard.length} reference={reference} />
    </View>
  );
};

const settle = () => {
  settlePayments(restPayments);
  settlePayments(graphqlPayments);
};

/** For development builds. Each button makes a test payment, and the results show below it. */
const TestPayment = () => (
  <SimpleTemplate screenName="TestPayment" headerTitle="Test payment">
    <View style={{ gap: 24, padding: 20 }}>
      <Payment name="one" kind={restPayments} request={byRest} />
      <Payment name="two" kind={restPayments} request={byRest} />
      <Payment name="three" kind={graphqlPayments} request={byGraphql} />
      <LargeButton label="Look up what is not known" onPress={settle} />
    </View>
  </SimpleTemplate>
);

export default TestPayment;
