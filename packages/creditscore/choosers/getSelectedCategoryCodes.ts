type Chosen = { brotherCount?: number };

/**
 * Returns the codes of the selected categories for a request. If all children of a top-level category are selected,
 * returns only the code of the top-level category for them.
 */
export const getSelectedCategoryCodes = <Node extends Chosen>(
  nodeMap: Record<string, Node[]>,
  getCode: (node: Node) => string,
) =>
  Object.entries(nodeMap).flatMap(([topCode, nodes]) =>
    nodes.length > 0 && nodes.length === nodes[0].brotherCount ? [topCode] : nodes.map(getCode),
  );
