/*
 * Keeps the parts of the program apart by forbidding imports: the engine may not reach the game,
 * nor the client the content, and the server may take little from the client. In client code it
 * also closes the direct ways to time, chance, sound and connections. The bans are pairs of
 * patterns and message, which a helper turns into rule options for the entries of the exported
 * list.
 */
import js from '@eslint/js';
import ts from 'typescript-eslint';

/** A rule that keeps the named rooms from being imported. */
const never = (...bans) => ({
  'no-restricted-imports': [
    'error',
    { patterns: bans.map(([group, message]) => ({ group: [group].flat(), message })) },
  ],
});

const drawing = [['pixi.js', 'pixi.js/*'], 'Only engine/draw/ knows the drawing library.'];
const noGame = [
  ['client/**', '**/client/**', 'content/**', '**/content/**'],
  'The engine knows nothing of the game.',
];
const noContent = [['content/**', '**/content/**'], 'The client finds content by name, through bundles.'];
const noServer = [['server/**', '**/server/**'], 'Only the protocol joins client and server.'];
const noBag = [
  ['**/gameDefine', '**/GameUtil'],
  'Take a tool from the module that has it: these bags are for others.',
];
const noEngineParts = [['engine/draw/**', 'engine/sound/**'], 'Use what the engine exports.'];

const ownTime = 'All time and chance come from the engine, so that tests can step them.';

/**
 * The first catches new Date() but lets new Date(ms) pass, as that reads no clock. The second
 * catches x.gameInfo.gold = 1, where gameInfo stands just before the assigned name, and not
 * x.gameInfo = y.
 */
const detours = [
  { selector: "NewExpression[callee.name='Date'][arguments.length=0]", message: ownTime },
  {
    selector: "AssignmentExpression[left.object.property.name='gameInfo']",
    message: 'Change the record through `change`, so that screens follow.',
  },
];
/**
 * Matches let at the top of a module, exported or not; const, and let within a function, pass. A
 * module's variable would outlive the battle that set it.
 */
const ofBattle = {
  selector: ':matches(Program, ExportNamedDeclaration) > VariableDeclaration[kind="let"]',
  message: 'What belongs to a battle is a field of `Battle`, or found through `its`, and ends with it.',
};

export default ts.config(
  { ignores: ['dist', '.cache', 'node_modules', 'content/**/baked'] },
  js.configs.recommended,
  ...ts.configs.recommended,
  {
    rules: {
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'no-undef': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-non-null-assertion': 'off',
    },
  },
  { files: ['engine/**'], rules: never(drawing, noGame, noServer) },
  { files: ['engine/draw/**'], rules: never(noGame, noServer) },
  { files: ['content/**'], rules: never(drawing, noServer) },
  {
    files: ['client/**'],
    ignores: ['**/*.test.ts'],
    rules: {
      ...never(drawing, noContent, noServer, noEngineParts, noBag),
      'no-restricted-globals': [
        'error',
        ...['setTimeout', 'setInterval', 'requestAnimationFrame', 'performance'].map((name) => ({
          name,
          message: ownTime,
        })),
        ...['WebSocket', 'XMLHttpRequest', 'fetch'].map((name) => ({
          name,
          message: 'Connections are opened in client/Tool/netWork and client/Tool/httpRequest alone.',
        })),
        ...['AudioContext', 'Audio'].map((name) => ({ name, message: 'Only engine/sound/ makes sound.' })),
      ],
      'no-restricted-properties': [
        'error',
        { object: 'Date', property: 'now', message: ownTime },
        { object: 'Math', property: 'random', message: ownTime },
        ...['setTimeout', 'setInterval', 'performance', 'requestAnimationFrame'].map((property) => ({
          object: 'window',
          property,
          message: ownTime,
        })),
      ],
      'no-restricted-syntax': ['error', ...detours],
    },
  },
  {
    files: ['client/Script/game/war/**', 'client/Script/game/ui/battle/**'],
    ignores: ['**/*.test.ts', '**/war/Battle.ts'],
    rules: { 'no-restricted-syntax': ['error', ...detours, ofBattle] },
  },
  {
    files: ['client/Script/game/{item,manager,util,war}/**', 'client/Tool/**'],
    ignores: ['**/*.test.ts'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: '/ui/(?!TemplateUI)\\w+UI$',
              allowTypeImports: true,
              message:
                'Screens import this: find them by name, with `knownScreen`, or both wait for each other.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['client/Tool/netWork/**', 'client/Tool/httpRequest/**'],
    rules: { 'no-restricted-globals': 'off' },
  },
  {
    files: ['server/**'],
    ignores: ['**/*.test.ts'],
    rules: never(drawing, noContent, [
      [
        'client/Script/game/ui/**',
        'client/Script/game/item/**',
        'client/Script/game/war/**',
        'engine',
        'engine/**',
      ],
      'The server shares the protocol, the tables and pure functions, and nothing else.',
    ]),
  },
);
