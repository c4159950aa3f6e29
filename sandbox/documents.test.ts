import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse, validate } from 'graphql';
import { buildGraphql } from './graphql';
import { loadServices } from './loadServices';

const src = join(__dirname, '../src');
const opening = /^\s*(query|mutation)\b/;

const { schema, rootFields } = buildGraphql(loadServices());

/** Files that hold the text of a GraphQL operation. */
const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter(
  (file) =>
    /\.tsx?$/.test(file) &&
    !/\.test\.tsx?$/.test(file) &&
    /`\s*(query|mutation)\s+[\w(]/.test(readFileSync(join(src, file), 'utf8')),
);

const documentsIn = (value: unknown): string[] => {
  if (typeof value === 'string') return opening.test(value) ? [value] : [];
  return value && typeof value === 'object' ? Object.values(value).flatMap(documentsIn) : [];
};

test.each(files)('the back end knows every operation of %s', (file) => {
  const documents = documentsIn(require(join(src, file)));
  // This test can check only operations that the file exports. If the file exports none, the test must fail, because it
  // would check nothing.
  expect(documents).not.toHaveLength(0);
  const errors = documents.flatMap((document) => validate(schema, parse(document)).map(({ message }) => message));
  expect(errors).toEqual([]);
});

test('every root field of the schema has its function', () => {
  const declared = [schema.getQueryType(), schema.getMutationType()].flatMap((type) =>
    Object.keys(type?.getFields() ?? {}),
  );
  expect(declared.filter((field) => !rootFields.includes(field))).toEqual([]);
});
