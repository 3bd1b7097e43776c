export default function ShopCartScreen() {
  return null
}
