export function MyCollected() {
  return null;
}
