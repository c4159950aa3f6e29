import { sessionOperations } from '@/core/session';

/** Ends the introduction: the signed-in screens take its place. */
export const resetEducationalFlags = () => {
  sessionOperations.setShowEducationalScreens(false);
  sessionOperations.setIsTovraAccountQRLoginES(false);
};
