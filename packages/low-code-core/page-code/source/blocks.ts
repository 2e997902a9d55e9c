/*
 * Generates loops, blocks, `switch` and `catch`. Loop bodies start with a time check, so it runs
 * again on each pass. Variables that closures capture per iteration are members of an object, and
 * createIteration replaces that object with a copy, so earlier closures keep the old one. The copy
 * therefore has to run before the new iteration's values are assigned.
 */
import type * as acorn from 'acorn';
import type { AnyNode } from 'acorn';
import type { AssignmentTransformer } from './assignments';
import { transformAndHoistStatements } from './functions';
import {
  assignmentExpression,
  blockStatement,
  expressionStatement,
  type GeneratedNode,
  literal,
  name,
  sequenceExpression,
  variableDeclaration,
} from './nodes';
import { type CodeTransformer, createGuardCall, isFunctionDeclaration, timeCheckAst } from './writer';

/** Creates the functions that generate sandboxed code for loops, blocks, `switch` and `catch`. */
export function createControlFlowTransformer(
  { variables, write, copyNode }: CodeTransformer,
  { writeAssignment, writeDeclaration }: AssignmentTransformer,
) {
  /**
   * Generates a new object for the loop variables of the next iteration, copied from the current one. Returns no code
   * if no closure uses these variables.
   */
  function createIteration(node: AnyNode) {
    // Spreading undefined gives an empty object, so the copy also works before the first iteration
    // has stored anything.
    const iteration = variables.getScope(node)?.iteration;
    return iteration ? [assignmentExpression(name(iteration), literal(`{ ...${iteration} }`))] : [];
  }

  const writeLoopBody = (body: AnyNode, ...before: GeneratedNode[]) =>
    blockStatement(...[timeCheckAst, ...before].map(expressionStatement), write(body));

  // These loops declare no variables themselves. If the body is a block, writeBlock creates its
  // iteration object.
  const writeLoop = (node: AnyNode & { body: AnyNode }) => copyNode(node, [node.body, writeLoopBody(node.body)]);

  function writeForEach(node: acorn.ForInStatement | acorn.ForOfStatement) {
    const { left, body } = node;
    const target = left.type === 'VariableDeclaration' ? left.declarations[0].id : left;
    const given = variables.createTemporaryName();
    // The engine assigns each item to this plain name. The body then guards it and assigns it to
    // the real target, which may be a pattern or a member.
    const loopBody = writeLoopBody(
      body,
      ...createIteration(node),
      writeAssignment(target, createGuardCall('wrap', given)),
    );
    return copyNode(node, [left, variableDeclaration('const', [given])], [body, loopBody]);
  }

  function writeFor(node: acorn.ForStatement) {
    const { init, update } = node;
    const initializers = init?.type === 'VariableDeclaration' ? writeDeclaration(init) : init ? [write(init)] : [];
    const before = [...createIteration(node), ...initializers];
    // Copies before the update, not after it: in `for (let i = 0; i < 2; i++)`, a closure from the
    // first pass keeps the object with `i` = 0, while `i++` changes the copy to 1.
    const after = [...createIteration(node), ...(update ? [write(update)] : [])];
    return {
      type: node.type,
      init: before.length ? sequenceExpression(...before) : null,
      test: node.test && write(node.test),
      update: after.length ? sequenceExpression(...after) : null,
      body: writeLoopBody(node.body),
    };
  }

  // Function declarations come after the copy, since they capture the iteration object that exists
  // when they are created.
  const writeBlock = (node: acorn.BlockStatement) =>
    blockStatement(...createIteration(node).map(expressionStatement), ...transformAndHoistStatements(node.body, write));

  function writeSwitch(node: acorn.SwitchStatement) {
    const cases = node.cases.map(({ type, test, consequent }) => {
      return {
        type,
        test: test && write(test),
        consequent: consequent.filter(part => !isFunctionDeclaration(part)).map(write),
      };
    });
    // Moves function declarations in front of the `switch`, because a case can call a function
    // whose own case never runs.
    const functions = node.cases.flatMap(({ consequent }) => consequent.filter(isFunctionDeclaration)).map(write);
    const written = { type: node.type, discriminant: write(node.discriminant), cases };
    return blockStatement(...createIteration(node).map(expressionStatement), ...functions, written);
  }

  function writeCatch(node: acorn.CatchClause) {
    const { type, param, body } = node;
    const given = variables.createTemporaryName();
    // Without a parameter, as in `catch {}`, there is nothing to copy or assign, and the generated
    // name stays unused.
    const before = param ? [...createIteration(node), writeAssignment(param, createGuardCall('wrap', given))] : [];
    return { type, param: given, body: blockStatement(...before.map(expressionStatement), write(body)) };
  }

  return { writeLoop, writeForEach, writeFor, writeBlock, writeSwitch, writeCatch };
}
