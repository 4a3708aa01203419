// Prints what the client's route map says of each answer: which fields it can do without, and where one of
// a few known words stands. A program of its own, as the backend runs without the compiler otherwise.
import { fileURLToPath } from 'node:url';
import { API, ModuleKind, ModuleResolutionKind, SymbolFlags } from 'typescript/sync';

const routeMap = fileURLToPath(new URL('../../../packages/client/routes.ts', import.meta.url));
const compilerOptions = {
  strict: true,
  module: ModuleKind.ESNext,
  moduleResolution: ModuleResolutionKind.Bundler,
  types: [],
};
const api = new API();
const snapshot = api.createSnapshot({ createPrograms: [{ rootFiles: [routeMap], compilerOptions }] });
const { checker } = snapshot.getProjects()[0];

/** By the compiler's number, as records may hold each other. */
const types = {};

function describe(declared) {
  const { id } = declared;
  if (id in types) return id;
  types[id] = {};
  const type = checker.getNonNullableType(declared);
  const choices = type.isUnionType() ? type.getTypes() : [type];
  const entry = type.getNumberIndexType();
  if (choices.every((choice) => choice.isStringLiteralType())) types[id] = { word: true };
  else if (entry && !type.isIntrinsicType()) types[id] = { each: describe(entry) };
  else if (choices.some((choice) => choice.isObjectType() || choice.isIntersectionType())) {
    types[id] = { fields: Object.assign({}, ...choices.map(fieldsOf)) };
  }
  return id;
}

function fieldsOf(type) {
  const fields = type.getProperties();
  return Object.fromEntries(
    fields.map((field) => [
      field.name,
      {
        optional: Boolean(field.flags & SymbolFlags.Optional),
        type: describe(checker.getTypeOfSymbol(field)),
      },
    ]),
  );
}

const routes = checker.getSymbolOfSourceFile(routeMap).getExports();
const rows = checker.getDeclaredTypeOfSymbol(routes.get('Routes')).getProperties();
const answers = rows.map((row) => {
  const type = checker.getTypeOfSymbol(row);
  const answer = type.getProperty('events') ?? type.getProperty('answer');
  return [row.name, describe(checker.getTypeOfSymbol(answer))];
});
console.log(JSON.stringify({ answers: Object.fromEntries(answers), types }));
api.close();
