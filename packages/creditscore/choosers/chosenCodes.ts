type Chosen = { brotherCount?: number };

/** What a request names: the top category where all below it are chosen, and else those that are. */
export const chosenCodes = <Node extends Chosen>(nodeMap: Record<string, Node[]>, codeOf: (node: Node) => string) =>
  Object.entries(nodeMap).flatMap(([topCode, nodes]) =>
    nodes.length > 0 && nodes.length === nodes[0].brotherCount ? [topCode] : nodes.map(codeOf),
  );
