export default function ShopBerriesEducationModalScreen() {
  return null
}
