import { runOperation } from '@/services/requests/runOperation';

export interface Note {
  id: string;
  text: string;
}

export const GET_NOTES = `
  query getSupplierNotes($supplierId: String!, $after: String) {
    response: get_supplier_notes(supplier_id: $supplierId, after: $after) { collection { id text } cursor }
  }
`;

export const SAVE_NOTE = `
  mutation saveSupplierNote($supplierId: String!, $id: String!, $text: String!) {
    response: save_supplier_note(supplier_id: $supplierId, id: $id, text: $text) { id text }
  }
`;

export const DELETE_NOTE = `
  mutation deleteSupplierNote($id: String!) { response: delete_supplier_note(id: $id) { id } }
`;

interface Notes {
  response: { collection: readonly Note[]; cursor: string };
}

export const loadNotes = async (supplierId: string, after?: string) => {
  const variables = { supplierId, after };
  const { response } = await runOperation<Notes>({ query: GET_NOTES, location: 'GET_NOTES', variables });
  return { items: response?.collection ?? [], next: response?.cursor };
};
