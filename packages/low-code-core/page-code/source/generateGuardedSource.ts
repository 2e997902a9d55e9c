import { type AnyNode, type FunctionExpression, type Identifier, type Literal, type Property, parse } from 'acorn';
import { generate } from 'astring';
import { createAccessTransformer, createVariableReferenceAst, guardedThisAst } from './access';
import { createAssignmentTransformer } from './assignments';
import { createControlFlowTransformer } from './blocks';
import { createFunctionTransformer } from './functions';
import {
  assignmentExpression,
  expressionStatement,
  type GeneratedNode,
  literal,
  name,
  sequenceExpression,
  stringLiteral,
} from './nodes';
import { analyzeVariableScopes, type Variables } from './variables';
import {
  type CodeTransformer,
  createChildNodeTransformer,
  createGuardCall,
  guardsVariableName,
  refuse,
} from './writer';

export type GuardedSource = {
  /**
   * Generated source: the body of a function that has to be called with `names` and returns the page code as a
   * function.
   */
  code: string;
  /** Parameters of the factory function: the guards, followed by the globals. */
  names: string[];
  /** Names of the globals that the page code uses, in the order of the factory's parameters. */
  globals: string[];
};

/**
 * Compiles page code to sandboxed code. In the result, each value that the code reads or receives is passed to a guard
 * function first, and unknown globals throw an error. No part of the original source is copied, since the JavaScript
 * engine might parse it differently than our parser: variables get new names, and strings and numbers are generated
 * from their values.
 *
 *     var total = state.rows[0].price * rate; return Math.round(total)
 *
 * becomes, with `state` as its parameter,
 *
 *     return function ($given_4) {
 *       var $state_1, $total_2;
 *       page$.checkTime();
 *       $state_1 = page$.wrap($given_4);
 *       $total_2 =
 *         page$.getMember(page$.getMember(page$.getMember($state_1, "rows"), 0), "price") *
 *         page$.throwUndeclared("rate");
 *       return page$.wrap(page$.getMethod($Math_3, "round")($total_2));
 *     }
 *
 * `page$` contains the guard functions, created by `createSandboxGuards`. `$Math_3` is the page's wrapper of `Math`.
 */
export function generateGuardedSource(
  source: string,
  parameters: string[],
  isGlobal: (name: string) => boolean,
): GuardedSource {
  const program = parse(source, { ecmaVersion: 'latest', allowReturnOutsideFunction: true });
  const params = parameters.map(parameter => ({ type: 'Identifier', name: parameter }));
  const programFunction = { type: 'FunctionExpression', params, body: { type: 'BlockStatement', body: program.body } };
  const variables = analyzeVariableScopes(programFunction as FunctionExpression, isGlobal);

  // Pages evaluate all their strings as code, but most of them are labels. A single unknown word already fails here,
  // which saves the time for generating code.
  const [first] = program.body;
  const initializer = first?.type === 'VariableDeclaration' ? first.declarations[0].init : undefined;
  if (initializer?.type === 'Identifier' && !variables.resolve(initializer)) {
    throw new ReferenceError(`${initializer.name} is not defined`);
  }

  const code = generate(createWriter(variables).writeFunction(programFunction as FunctionExpression), {
    indent: '',
    lineEnd: '',
  });
  const { undeclared, globals } = variables;
  return {
    code: `${undeclared.length ? `var ${undeclared};` : ''}return ${code}`,
    names: [guardsVariableName, ...globals.map(({ generatedName }) => generatedName)],
    globals: globals.map(global => global.name),
  };
}

function writeLiteral(node: Literal) {
  if (node.regex)
    return createGuardCall('createRegExp', stringLiteral(node.regex.pattern), stringLiteral(node.regex.flags));
  if (typeof node.value === 'string') return stringLiteral(node.value);
  if (typeof node.value === 'bigint') return literal(`${node.value}n`);
  return literal(String(node.value));
}

function createWriter(variables: Variables) {
  const copyNode = createChildNodeTransformer(write);
  const writer: CodeTransformer = { variables, write, writeNamed, copyNode, createTemporary, temporaries: [] };
  const access = createAccessTransformer(writer);
  const { writeLabel, writeName, writeRead, writeCall, writeTagged, writeChain } = access;
  const targets = createAssignmentTransformer(writer, access);
  const { writeTarget, writeAssignment, writeDeclaration, writeDelete } = targets;
  const functions = createFunctionTransformer(writer, access, targets);
  const blocks = createControlFlowTransformer(writer, targets);

  function createTemporary() {
    const held = variables.createTemporaryName();
    writer.temporaries.push(held);
    return held;
  }

  /** Names anonymous functions and classes after the variable or property that they are assigned to. */
  function writeNamed(node: AnyNode, target: AnyNode): GeneratedNode {
    const key = 'computed' in target && 'key' in target && !target.computed ? target.key : target;
    const targetName = key.type === 'Identifier' ? key.name : undefined;
    if (node.type === 'FunctionExpression') return functions.writeRegistered(node, node.id?.name ?? targetName);
    if (node.type === 'ArrowFunctionExpression') return functions.writeRegistered(node, targetName);
    return node.type === 'ClassExpression' ? functions.writeClass(node, node.id?.name ?? targetName) : write(node);
  }

  function write(node: AnyNode): GeneratedNode {
    switch (node.type) {
      case 'Identifier':
        return writeName(node);
      case 'Literal':
        return writeLiteral(node);
      case 'TemplateElement': {
        const quoted = JSON.stringify(node.value.cooked).slice(1, -1);
        return { type: node.type, value: { raw: quoted.replace(/[`$]/g, '\\$&') } };
      }

      // These expressions can return values from outside of the page code, so their results are guarded.
      case 'MemberExpression':
        return writeRead(node);
      case 'ChainExpression':
        return writeChain(() => write(node.expression));
      case 'CallExpression':
        return createGuardCall('wrap', writeCall(node));
      case 'TaggedTemplateExpression':
        return createGuardCall('wrap', writeTagged(node));
      case 'NewExpression':
      case 'AwaitExpression':
      case 'YieldExpression':
        return createGuardCall('wrap', copyNode(node));
      case 'ThisExpression':
        return guardedThisAst;
      case 'MetaProperty':
        return createGuardCall('wrap', { type: node.type, meta: name('new'), property: name('target') });

      case 'VariableDeclaration': {
        const declared = writeDeclaration(node);
        return declared.length ? expressionStatement(sequenceExpression(...declared)) : { type: 'EmptyStatement' };
      }
      case 'FunctionDeclaration': {
        const id = node.id as Identifier;
        const after = variables.getOuterCopy(id);
        const made = assignmentExpression(writeTarget(id), functions.writeRegistered(node));
        return expressionStatement(after ? assignmentExpression(createVariableReferenceAst(after), made) : made);
      }
      case 'FunctionExpression':
      case 'ArrowFunctionExpression':
        return functions.writeRegistered(node);
      case 'ClassExpression':
        return functions.writeClass(node);
      case 'ClassDeclaration':
        return expressionStatement(
          assignmentExpression(writeTarget(node.id as Identifier), functions.writeClass(node)),
        );
      case 'ObjectExpression':
        return functions.writeObject(node);
      case 'CatchClause':
        return blocks.writeCatch(node);
      case 'AssignmentExpression': {
        const { left, right } = node;
        if (node.operator === '=') return writeAssignment(left, writeNamed(right, left));
        const assignment = copyNode(node, [left, writeTarget(left)]);
        // `||=`, `&&=` and `??=` can return the variable's old value, which hasn't been guarded yet.
        return /[&|?]{2}/.test(node.operator) ? createGuardCall('wrap', assignment) : assignment;
      }
      case 'UpdateExpression':
        return copyNode(node, [node.argument, writeTarget(node.argument)]);
      case 'UnaryExpression': {
        const { operator, argument } = node;
        if (operator === 'delete') return writeDelete(argument);
        const isMissing = argument.type === 'Identifier' && !variables.resolve(argument);
        return operator === 'typeof' && isMissing ? stringLiteral('undefined') : copyNode(node);
      }
      case 'BinaryExpression':
        if (node.operator === 'instanceof') return createGuardCall('isInstanceOf', write(node.left), write(node.right));
        return copyNode(node);
      case 'PrivateIdentifier':
        return writeLabel(node);
      case 'Property':
        return functions.writeProperty(node as Property);

      case 'ForInStatement':
      case 'ForOfStatement':
        return blocks.writeForEach(node);
      case 'ForStatement':
        return blocks.writeFor(node);
      case 'WhileStatement':
      case 'DoWhileStatement':
        return blocks.writeLoop(node);

      case 'BlockStatement':
        return blocks.writeBlock(node);
      case 'SwitchStatement':
        return blocks.writeSwitch(node);
      case 'LabeledStatement':
      case 'BreakStatement':
      case 'ContinueStatement':
        return copyNode(
          node,
          ...(node.label ? [[node.label, writeLabel(node.label)] as [AnyNode, GeneratedNode]] : []),
        );

      case 'ImportExpression':
        return refuse('import()');
      case 'WithStatement':
        return refuse('with');
      default:
        return copyNode(node);
    }
  }

  return functions;
}
