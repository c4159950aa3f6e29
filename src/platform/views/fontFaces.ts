/** The faces of the app's typeface, by the names that styles give. */
export type FontFace = 'Poppins-Light' | 'Poppins-Regular' | 'Poppins-Medium' | 'Poppins-SemiBold' | 'Poppins-Bold';
