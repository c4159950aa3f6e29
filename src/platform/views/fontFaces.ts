/** The app's fonts, by the names that styles use. */
export type FontFace = 'Poppins-Light' | 'Poppins-Regular' | 'Poppins-Medium' | 'Poppins-SemiBold' | 'Poppins-Bold';
