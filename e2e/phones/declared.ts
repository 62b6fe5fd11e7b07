import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';

export type System = 'android' | 'ios';

/** What a native module gives to JavaScript: a function, a class, or else a value. */
export interface Declared {
  /** Of a function: what it returns at its plainest. */
  answer?: () => unknown;
  /** How many arguments it takes, where phones refuse any other number. */
  takes?: number;
  isClass?: boolean;
}

const root = join(__dirname, '..', '..');

function readFiles(folder: string, wanted: RegExp): { path: string; text: string }[] {
  if (!existsSync(folder)) return [];
  return (readdirSync(folder, { recursive: true }) as string[])
    .filter((name) => wanted.test(name) && !/(^|\/)(\w*[tT]ests?|node_modules)\//.test(name))
    .map((name) => join(folder, name))
    .map((path) => ({ path, text: readFileSync(path, 'utf8') }));
}

function listPackages(): string[] {
  const list = (folder: string) => readdirSync(folder).map((name) => join(folder, name));
  return [...list(join(root, 'node_modules')), ...list(join(root, 'modules'))].flatMap((path) =>
    /\/@[^/]+$/.test(path) ? list(path) : path,
  );
}

/** Where a package describes its modules in types. Their native side is made from these. */
function listTypedFolders(folder: string): string[] {
  if (folder.endsWith('/react-native')) return [`${folder}/src/private`, `${folder}/Libraries`];
  const about = join(folder, 'package.json');
  const { codegenConfig } = existsSync(about) ? JSON.parse(readFileSync(about, 'utf8')) : {};
  return codegenConfig?.jsSrcsDir ? [join(folder, codegenConfig.jsSrcsDir)] : [];
}

/** The plainest value of a type, as React Native's own reader puts it. */
function plainest(type: any, aliases: Record<string, any>): unknown {
  switch (type?.type) {
    case 'PromiseTypeAnnotation':
      return Promise.resolve(plainest(type.elementType, aliases));
    case 'TypeAliasTypeAnnotation':
      return plainest(aliases[type.name], aliases);
    case 'ObjectTypeAnnotation':
      return Object.fromEntries(
        type.properties
          .filter((property: any) => !property.optional)
          .map((property: any) => [property.name, plainest(property.typeAnnotation, aliases)]),
      );
    case 'GenericObjectTypeAnnotation':
      return {};
    case 'ArrayTypeAnnotation':
      return [];
    case 'BooleanTypeAnnotation':
      return false;
    case 'StringTypeAnnotation':
      return '';
    default:
      return /^(Number|Double|Float|Int32)/.test(type?.type) ? 0 : null;
  }
}

function readTypes(path: string): [string, Declared][] {
  const parser = path.endsWith('.js') ? new FlowParser() : new TypeScriptParser();
  const [{ spec, aliasMap }] = Object.values<any>(parser.parseFile(path).modules) as [any];
  return [
    ...spec.eventEmitters.map(({ name }: any) => [name, {}]),
    ...spec.methods.map(({ name, typeAnnotation }: any) => {
      const { params, returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
      const answer = () => plainest(returnTypeAnnotation, aliasMap);
      return [name, { answer, takes: params.length }];
    }),
  ];
}

/** How other modules show something to JavaScript, in Swift and Kotlin, Objective-C and Java. */
const MARKS = [
  /\b(\w*Function|Property|Constant|Class|View)(?:<[^(\n]*>)?\(\s*"?(\w+)/g,
  /\b(RCT_EX\w+_METHOD)\(\s*(\w+)/g,
  /(@ReactMethod)(?:\([^)]*\))?[\s\w@]*?\bvoid (\w+)\(/g,
];

function declaredBy(mark: string): Declared {
  if (mark === 'Class') return { isClass: true };
  if (/^(Property|Constant|View)$/.test(mark)) return {};
  const isPrompt = /^(Static)?Function$/.test(mark);
  return { answer: () => (isPrompt ? null : Promise.resolve(null)) };
}

const readSource = (text: string): [string, Declared][] =>
  MARKS.flatMap((marks) => [...text.matchAll(marks)]).map(([, mark, name]) => [
    name!,
    declaredBy(mark!),
  ]);

/**
 * Reads in the installed packages what a native module offers on phones of that system; undefined when
 * there is no such module.
 */
export function readDeclared(system: System) {
  const packages = listPackages();
  const [others, sources] =
    system === 'ios' ? [/Android\.js$/, /\.(swift|mm?)$/] : [/IOS\.js$/, /\.(kt|java)$/];
  const typed = packages
    .flatMap(listTypedFolders)
    .flatMap((folder) => readFiles(folder, /(^|\/)Native\w+\.(js|ts)$/))
    .filter(({ path }) => !others.test(path));
  const native = packages.flatMap((folder) => readFiles(join(folder, system), sources));

  return (module: string): Record<string, Declared> | undefined => {
    const asks = new RegExp(`TurboModuleRegistry\\s*\\.get\\w*(<\\w+>)?\\(\\s*'${module}'`);
    const types = typed.find(({ text }) => asks.test(text));
    const names = new RegExp(`(@implementation |RCT_EXTERN_MODULE\\(|")${module}\\b`);
    const declared = types
      ? readTypes(types.path)
      : native.flatMap(({ text }) => (names.test(text) ? readSource(text) : []));
    return declared.length > 0 ? Object.fromEntries(declared) : undefined;
  };
}
