// What the platform's modules stand on; in a browser also the loader of the parts that are fetched later.
import 'expo';
