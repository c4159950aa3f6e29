import { useEffect, useRef, useState } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { QRTypes } from '@/contract/scanner';
import type { ScreenProps } from '@/core/feature';
import { identifyCode } from '@/scanner/requests/codes';
import { kindOfCode } from '@/scanner/rules/readCode';
import {
  type CodeEntry,
  type CodeRefusal,
  codeTypes,
  InActiveFeatureFlagStatusProps,
  InvalidQRModalProps,
} from '@/scanner/rules/scanQRConstants';
import { tellFailure } from '@/services/requests/tellFailure';
import { followCode, followPromo, type ScannedCode } from './followCode';
import { reportEntryLeft, reportPromoSent, reportRefusal, reportRefusalClosed } from './scannerEvents';

/** The reader rests after each code, so that the one still in sight isn't taken up again at once. In milliseconds. */
const rest = 1500;

type Followed = Awaited<ReturnType<typeof followCode>>;

/** Reads or takes codes, one at a time, and leads on from the scanner with the first that is accepted. */
export const useScanner = ({ navigation, route: { params } }: ScreenProps<'ScanQRCode'>) => {
  const qrUseCase = params.qrUseCase || undefined;
  const [startTime] = useState(() => params.startTime ?? getCurrentTime());
  const [isChecking, setChecking] = useState(false);
  const [refusal, setRefusal] = useState<CodeRefusal>();
  /** The sheet in which a code is typed, while it is open. */
  const [entry, setEntry] = useState<CodeEntry>();
  const [isError, setError] = useState(false);

  const current = useRef<object>(undefined);
  const restsUntil = useRef(0);
  const stop = () => {
    current.current = undefined;
    restsUntil.current = Date.now() + rest;
    setChecking(false);
  };
  useEffect(
    () => () => {
      current.current = undefined;
    },
    [],
  );

  const refuse = (why: CodeRefusal) => {
    const isInvalid = why === InvalidQRModalProps;
    setError(isInvalid);
    // The open sheet says so itself.
    if (isInvalid && entry) return;
    reportRefusal(why);
    setEntry(undefined);
    setRefusal(why);
  };

  /** An answer counts for an owner who still waits before this scanner: under another screen it would replace that. */
  const check = async (follow: () => Promise<Followed>) => {
    if (current.current) return;
    const own = {};
    current.current = own;
    setChecking(true);
    setError(false);
    const isWaitedFor = () => current.current === own && navigation.isFocused();
    try {
      const followed = await follow();
      if (!isWaitedFor()) return;
      if ('open' in followed) followed.open(navigation);
      else refuse(followed.refusal);
    } catch (error) {
      if (isWaitedFor()) tellFailure(error);
    } finally {
      if (current.current === own) stop();
    }
  };

  const followFor = (use: string | undefined, code: string) => {
    const scan: ScannedCode = { code, fromHome: !qrUseCase, startTime };
    check(async () => followCode(use ?? (await identifyCode(code)), scan));
  };

  const onCodeRead = (code: string) => {
    const isResting = Date.now() < restsUntil.current;
    if (isResting || current.current || refusal || entry) return;
    followFor(qrUseCase ?? kindOfCode(code), code);
  };

  const onCodeTyped = (code: string, id: string) => {
    if (id !== codeTypes.PROMO_SCAN) return followFor(QRTypes.SCAN_TO_PAY, code);
    reportPromoSent();
    check(() => followPromo({ code }));
  };

  const onTryAgain = () => {
    reportRefusalClosed(refusal);
    restsUntil.current = Date.now() + rest;
    setError(false);
    setEntry(undefined);
    setRefusal(undefined);
    if (refusal === InActiveFeatureFlagStatusProps) navigation.goBack();
  };

  const closeEntry = () => {
    reportEntryLeft();
    stop();
    setError(false);
    setEntry(undefined);
  };

  return {
    qrUseCase,
    isChecking,
    refusal,
    entry,
    isError,
    onCodeRead,
    onCodeTyped,
    onTryAgain,
    closeEntry,
    openEntry: setEntry,
    stopChecking: stop,
  };
};
