import { buildSchema, type DocumentNode, execute, GraphQLError, getOperationAST, Kind, parse, validate } from 'graphql';
import { type Call, Refusal, type Service } from './service';
import { inLanguage } from './settings';
import type { World } from './world/world';

const base = `
  "Any value, as it stands."
  scalar JSON
  type Query { time: String }
  type Mutation { time: String }
`;

export interface GraphqlRequest {
  query: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
}

export const buildGraphql = (services: Service[]) => {
  const schema = buildSchema([base, ...services.map((service) => service.schema ?? '')].join('\n'));
  const now = (_: unknown, { world }: Call) => new Date(world.now()).toISOString();
  const rootValue = Object.assign({ time: now }, ...services.map((service) => service.graphql ?? {}));
  const known = new Map<string, { document: DocumentNode; errors: readonly GraphQLError[] }>();

  const read = (query: string) => {
    let entry = known.get(query);
    if (!entry) {
      const document = parse(query);
      entry = { document, errors: validate(schema, document) };
      known.set(query, entry);
    }
    return entry;
  };

  return {
    schema,
    rootFields: Object.keys(rootValue),
    answer: async ({ query, operationName, variables }: GraphqlRequest, call: Call) => {
      const refused = (errors: readonly GraphQLError[]) => ({ errors: errors.map(errorRecord(call.world)) });
      try {
        const { document, errors } = read(query);
        if (errors.length) return refused(errors);
        const undeclared = undeclaredVariables(document, operationName, variables);
        if (undeclared.length) return refused(undeclared);
        const result = await execute({
          schema,
          document,
          rootValue,
          contextValue: call,
          variableValues: variables,
          operationName,
        });
        return { data: result.data, ...(result.errors && refused(result.errors)) };
      } catch (error) {
        if (error instanceof GraphQLError) return refused([error]);
        throw error;
      }
    },
  };
};

/**
 * Finds variables that the operation doesn't declare. The service would ignore them, so a filter, for example, would
 * have no effect.
 */
const undeclaredVariables = (document: DocumentNode, name: GraphqlRequest['operationName'], variables: unknown) => {
  const declared = getOperationAST(document, name)?.variableDefinitions?.map(({ variable }) => variable.name.value);
  return Object.keys(variables ?? {})
    .filter((key) => !declared?.includes(key))
    .map((key) => new GraphQLError(`The document declares no variable "$${key}".`));
};

/** Writes an error in the form that the app expects: `code` and `data` are fields of the error itself. */
const errorRecord = (world: World) => (error: GraphQLError) => {
  const cause = error.originalError;
  if (cause instanceof Refusal) {
    const { code, data } = cause.details;
    return { message: inLanguage(world, cause.words), code, data, path: error.path };
  }
  if (cause) console.error(cause);
  return { message: error.message, code: cause ? 'INTERNAL_SERVER_ERROR' : 'BAD_REQUEST', path: error.path };
};

/** The names by which a test finds a request, or makes it fail: the operation and its root fields. */
export const namesOf = ({ query, operationName }: GraphqlRequest): string[] => {
  try {
    const operation = parse(query, { noLocation: true }).definitions.find(
      (part) => part.kind === Kind.OPERATION_DEFINITION && (!operationName || part.name?.value === operationName),
    );
    if (operation?.kind !== Kind.OPERATION_DEFINITION) return [];
    const fields = operation.selectionSet.selections.flatMap((field) =>
      field.kind === Kind.FIELD ? [field.name.value] : [],
    );
    return [...(operation.name ? [operation.name.value] : []), ...fields];
  } catch {
    return [];
  }
};
