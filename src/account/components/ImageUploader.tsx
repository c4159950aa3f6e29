import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { testIds } from '@/account/testIds';
import { iconNames } from '@/contract/names/iconNames';
import { completeProfileConstants } from '@/profile/rules/completeProfileConstants';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface ImageUploaderProps {
  /** The photo's URL. If there is no photo yet, a box asks the owner to take one. */
  imageFileUri?: string;
  handleCameraLaunch: () => void;
  imgContainerStyles?: StyleProp<ViewStyle>;
}

const { CHANGE_PICTURE_TEXT, INSTRUCTION_CHANGE_PICTURE_1, TAKE_PHOTO_TEXT, INSTRUCTION_TAKE_PHOTO_1 } =
  completeProfileConstants.IMAGE_UPLOADER;

/** Shows the store's photo, and a button that opens the camera for a new photo. */
export const ImageUploader = ({ imageFileUri, handleCameraLaunch, imgContainerStyles }: ImageUploaderProps) => {
  const styles = useStyles();
  return (
    <View style={imgContainerStyles}>
      {imageFileUri ? (
        <View style={styles.frame}>
          <ZTImage source={{ uri: imageFileUri }} customStyles={styles.photo} resizeMode="cover" />
        </View>
      ) : null}
      <TouchableOpacity
        style={imageFileUri ? styles.change : styles.box}
        onPress={handleCameraLaunch}
        activeOpacity={0.8}
        accessibilityRole="button"
        {...getID(testIds.CAPTURE_IMAGE.PHOTO)}
      >
        {!imageFileUri && <ZTIcons icon={illustrationNames.PHOTO_STORE} />}
        <View style={Containers.rowCenterCenter}>
          <FAIcon icon={iconNames.CAMERA} size={24} color={styles.action.color} />
          <Text style={styles.action}>{imageFileUri ? CHANGE_PICTURE_TEXT : TAKE_PHOTO_TEXT}</Text>
        </View>
        <Text style={styles.hint}>{imageFileUri ? INSTRUCTION_CHANGE_PICTURE_1 : INSTRUCTION_TAKE_PHOTO_1}</Text>
      </TouchableOpacity>
    </View>
  );
};

const useStyles = createStyles((theme) => {
  const area = { ...Containers.columnCenterCenter, gap: 4, padding: 16 };
  return {
    frame: { overflow: 'hidden', aspectRatio: 4 / 3, borderRadius: 12, backgroundColor: theme.highlight },
    photo: { width: '100%', height: '100%' },
    change: area,
    box: {
      ...area,
      minHeight: 280,
      borderWidth: 2,
      borderStyle: 'dashed',
      borderColor: theme.borderPrimary,
      borderRadius: 12,
    },
    action: { ...Typography.boldText, paddingLeft: 8, fontSize: 16, lineHeight: 24, color: theme.primaryBase },
    hint: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  };
});
