export default function ShopTabScreen() {
  return null
}
