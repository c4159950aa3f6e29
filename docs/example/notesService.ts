import { pageAfter } from '../../sandbox/paging';
import { type Call, Refusal, type Service, signedInOnly } from '../../sandbox/service';
import { perStore } from '../../sandbox/world/world';

interface Note {
  id: string;
  supplier_id: string;
  text: string;
}

const notesOf = perStore((): Note[] => []);

export default {
  schema: `
    type SupplierNote { id: String text: String }
    type SupplierNotes { collection: [SupplierNote] cursor: String }
    extend type Query { get_supplier_notes(supplier_id: String!, after: String): SupplierNotes }
    extend type Mutation {
      save_supplier_note(supplier_id: String!, id: String!, text: String!): SupplierNote
      delete_supplier_note(id: String!): SupplierNote
    }
  `,
  graphql: signedInOnly({
    get_supplier_notes: ({ supplier_id, after }: { supplier_id: string; after?: string }, { world, store }: Call) =>
      pageAfter(
        notesOf(world, store).filter((note) => note.supplier_id === supplier_id),
        10,
        after,
      ),
    save_supplier_note: (note: Note, { world, store }: Call) => {
      const notes = notesOf(world, store);
      if (!note.text.trim()) throw new Refusal(['Walang laman ang tala.', 'The note is empty.']);
      // The app may send the same note again with a changed text. The new text then replaces the old one.
      const saved = notes.find(({ id }) => id === note.id);
      if (saved) saved.text = note.text;
      else notes.unshift(note);
      return note;
    },
    delete_supplier_note: ({ id }: { id: string }, { world, store }: Call) => {
      const notes = notesOf(world, store);
      const place = notes.findIndex((note) => note.id === id);
      if (place >= 0) notes.splice(place, 1);
      return { id };
    },
  }),
} satisfies Service;
