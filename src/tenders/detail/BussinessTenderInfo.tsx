export function BussinessTenderInfo() {
  return null;
}
