import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { createStore } from '../../../core/stores/createStore';
import { initialState } from '../../../core/stores/searchStore';
import { SearchProductViewModel } from '../model/searchProductViewModel';
import { loadSearchProducts } from './loadSearchProducts';
import { selectProductType, setSearchMask } from './searchPreferencesActions';
import { setSearchProduct, setSearchProductByType } from './searchProductActions';

const aStore = () =>
  createStore({ ...initialState, selectedProduct: SearchProductViewModel.getFlightSearchProduct() });

test('a change of one field stores a whole search and leaves the other products alone', () => {
  const store = aStore();
  const inFortyDays = new UnixDateGenerator().addDays(undefined, 40);
  setSearchMask({ vtSubSource: 'link' }, 'hotel', store);
  setSearchMask({ returnDate: inFortyDays }, undefined, store);
  expect(store.getState().mainSearchPreferences.flight?.returnDate).toBe(inFortyDays);
  setSearchMask({ returnDate: undefined }, undefined, store);
  const { hotel, flight, dp } = store.getState().mainSearchPreferences;
  expect(hotel).toMatchObject({ vtSubSource: 'link', rooms: [{ adultsNumber: 2 }] });
  expect(flight).toMatchObject({ adultsNumber: 1, returnDate: undefined });
  expect(dp).toBeUndefined();
});

test('a product that is not on offer cannot be selected and reads as flight', () => {
  const store = aStore();
  const select = (type: 'dp' | 'hotel') =>
    setSearchProductByType(
      type,
      () => [SearchProductViewModel.getHotelSearchProduct()],
      (product) => setSearchProduct(product, store),
    );
  select('hotel');
  expect(selectProductType(store.getState())).toBe('hotel');
  select('dp');
  expect(store.getState().selectedProduct).toBeUndefined();
  expect(selectProductType(store.getState())).toBe('flight');
});

test("the form starts with the market's product, or with the first where that one isn't sold; a chosen one stays", () => {
  const startWith = (defaultType: string, selectedProduct?: SearchProductViewModel) => {
    const store = createStore({ ...initialState, selectedProduct });
    const products = [
      SearchProductViewModel.getHotelSearchProduct(),
      SearchProductViewModel.getDPSearchProduct(),
    ];
    loadSearchProducts(
      () => products,
      () => defaultType,
      store,
      () => false,
    );
    return store.getState().selectedProduct?.type;
  };
  expect(startWith('dp')).toBe('dp');
  expect(startWith('flight')).toBe('hotel');
  expect(startWith('dp', SearchProductViewModel.getHotelSearchProduct())).toBe('hotel');
});
