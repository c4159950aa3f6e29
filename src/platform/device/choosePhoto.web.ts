/** The greatest width of a chosen photo. Photos in their full size would take long to send. */
const greatestWidth = 1080;

const field = document.createElement('input');
field.type = 'file';
field.accept = 'image/*';
field.hidden = true;

const chooseFile = () =>
  new Promise<File>((resolve) => {
    // Without this, the browser doesn't report that the same photo was chosen again.
    field.value = '';
    field.onchange = () => field.files?.[0] && resolve(field.files[0]);
    // Safari on an iPhone reports a choice only if the field is in the page.
    document.body.append(field);
    field.click();
  });

/**
 * Lets the owner choose a photo, and gives the URL of a JPEG. It fails if the browser can't read the photo. If the owner
 * chooses none, the promise never ends.
 */
export const choosePhoto: (() => Promise<string>) | undefined = async () => {
  const photo = new Image();
  photo.src = URL.createObjectURL(await chooseFile());
  await photo.decode().finally(() => URL.revokeObjectURL(photo.src));
  const canvas = document.createElement('canvas');
  canvas.width = Math.min(photo.naturalWidth, greatestWidth);
  canvas.height = (photo.naturalHeight * canvas.width) / photo.naturalWidth;
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(photo, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg');
};
