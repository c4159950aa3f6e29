import { useState } from 'react';
import { Text } from 'react-native';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { DELETE_NOTE, loadNotes, type Note } from '@/notes/requests/notes';
import { useNoteDraft } from '@/notes/requests/useNoteDraft';
import { noteTexts as texts } from '@/notes/texts';
import { refusalOf } from '@/services/requests/requestFailure';
import { usePages } from '@/services/requests/usePages';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { ZTTextInput } from '@/ui/fields/ZTTextInput';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { Ask } from '@/ui/modals/Ask';
import { Toast } from '@/ui/overlays/Toast';
import { Spacing } from '@/ui/styles/spacing';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const SupplierNotes = ({ route: { params } }: ScreenProps<'SupplierNotes'>) => {
  const styles = useStyles();
  const { supplierId } = params;
  const notes = usePages((after?: string) => loadNotes(supplierId, after), supplierId);
  const draft = useNoteDraft(supplierId, notes.reload);

  const [doomed, setDoomed] = useState<Note>();
  const remove = useZTMutation<{ response: Note }>({
    query: DELETE_NOTE,
    location: 'DELETE_NOTE',
    onCompleted: ({ response }) => {
      notes.remove(response?.id);
      setDoomed(undefined);
    },
    onError: (failure) => Toast({ message: refusalOf(failure) ?? texts.NOT_DELETED }),
  });

  return (
    <SimpleTemplate headerTitle={texts.TITLE} screenName="SupplierNotes" showCartButton={false}>
      <LoadedList
        loaded={notes}
        data={notes.items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <TouchableOpacity accessibilityRole="button" onPress={() => setDoomed(item)}>
            <Text style={styles.note}>{item.text}</Text>
          </TouchableOpacity>
        )}
        empty={<ZTEmptyList message={texts.NO_NOTES} />}
        failedText={texts.NOT_LOADED}
      />
      <ScreenFoot>
        <ZTTextInput label={texts.YOUR_NOTE} value={draft.text} onChangeText={draft.setText} textInputID="note-input" />
        <LargeButton
          label={appStrings.SAVE}
          onPress={draft.save}
          isLoading={draft.isSaving}
          isDisabled={!draft.text.trim()}
          buttonTestID="save-note-btn"
        />
      </ScreenFoot>
      {doomed && (
        <Ask
          question={texts.SURE(doomed.text)}
          yes={{
            label: texts.DELETE,
            onPress: () => remove.queryData({ variables: { id: doomed.id } }),
            isLoading: remove.loading,
          }}
          onNo={() => setDoomed(undefined)}
        />
      )}
    </SimpleTemplate>
  );
};

export default SupplierNotes;

const useStyles = createStyles((theme) => ({
  note: { ...Typography.regularText, ...TextSize.text, padding: Spacing.base, color: theme.textHigh },
}));
