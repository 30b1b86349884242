import './logging/registration';
