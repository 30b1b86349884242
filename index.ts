// First of all: it brings the loader of the parts that the browser fetches later, the displayed language among them.
import 'expo';
import { startApp } from './src/app/entry';

startApp();
