import type { TravellersRoom } from '../../model/searchRecords';
import { travellerHelper } from '../../model/travellerHelper';
import { ChildrenTravellersError } from './childrenTravellersError';
import { changeAdults, changeChildren } from './roomChanges';

type TravellersSelectorView = {
  updateTravellers(travellers: TravellersRoom[]): void;
  showError(shouldHighlightOnError: boolean, error: ChildrenTravellersError): void;
  save(travellers: TravellersRoom[]): void;
};

/** The rules of a search without rooms. Of several given rooms only the first counts. */
export class TravellersSelectorPresenter {
  constructor(private readonly view: TravellersSelectorView) {}

  updateAdults(step: number, [room]: readonly TravellersRoom[]): void {
    this.view.updateTravellers([changeAdults(room, step)]);
  }

  updateChildren(step: number, [room]: readonly TravellersRoom[]): void {
    this.view.updateTravellers([changeChildren(room, step)]);
  }

  saveTravellers([room]: readonly TravellersRoom[]): void {
    if (travellerHelper.isSomeChildAgeNotSet(room.children)) {
      this.view.showError(true, ChildrenTravellersError.noAgeSelected());
    } else if (travellerHelper.getInfantNumber(room.children) > room.adultsNumber) {
      this.view.showError(false, ChildrenTravellersError.tooManyInfants());
    } else {
      this.view.save([room]);
    }
  }
}
