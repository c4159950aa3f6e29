import { useState } from 'react';
import { noteTexts as texts } from '@/notes/texts';
import { uniqueId } from '@/platform/device/uniqueId';
import { refusalOf } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';
import { type Note, SAVE_NOTE } from './notes';

const newDraft = () => ({ id: uniqueId(), text: '' });

/**
 * Keeps the id of a note until the note is saved. If the owner tries again, the second request has the same id, so the
 * note isn't saved twice.
 */
export const useNoteDraft = (supplierId: string, onSaved: () => void) => {
  const [draft, setDraft] = useState(newDraft);
  const { queryData, loading } = useZTMutation<{ response: Note }>({
    query: SAVE_NOTE,
    location: 'SAVE_NOTE',
    onCompleted: () => {
      setDraft(newDraft());
      onSaved();
    },
    onError: (failure) => Toast({ message: refusalOf(failure) ?? texts.NOT_KNOWN }),
  });
  return {
    text: draft.text,
    setText: (text: string) => setDraft({ ...draft, text }),
    save: () => queryData({ variables: { supplierId, ...draft } }),
    isSaving: loading,
  };
};
