export default function ShopProductScreen() {
  return null
}
