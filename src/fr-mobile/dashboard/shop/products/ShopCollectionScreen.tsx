export default function ShopCollectionScreen() {
  return null
}
