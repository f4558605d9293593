/*
 * Puts the picture groups behind one object, so that a screen writes imgs.group.key without
 * knowing where a picture lies. Packaged groups give numbers and hosted ones give address strings,
 * and the caller has to hand each to an Image in its own form. The getters put off reading a group
 * until it is asked for. A new group needs both an import and a getter here.
 */
import { AgriculturalFair } from './AgriculturalFair';
import { aiAgent } from './aiAgent';
import { aiBus } from './aiBus';
import { begonia } from './begonia';
import { clockIn520 } from './clockIn520';
import { clockRazode } from './clockRazode';
import { common } from './common';
import { Coupons } from './Coupons';
import { didiCoupon } from './didiCoupon';
import { doubleBus } from './doubleBus';
import { dragonBoat } from './dragonBoat';
import { driverCode } from './driverCode';
import { dz } from './dz';
import { eighthBridges } from './eighthBridges';
import { elderly } from './elderly';
import { erliuGoddessDay } from './erliuGoddessDay';
import { erliuYearAct } from './erliuYearAct';
import { gray } from './gray';
import { greePage } from './greePage';
import { home } from './home';
import { integral } from './integral';
import { janHalf } from './janHalf';
import { labour } from './labour';
import { loginreg } from './loginreg';
import { lost } from './lost';
import { maintab } from './maintab';
import { mine } from './mine';
import { msg } from './msg';
import { museum } from './museum';
import { museumTwo } from './museumTwo';
import { musicDay } from './musicDay';
import { newYear } from './newYear';
import { nursingMode } from './nursingMode';
import { pointsMall } from './pointsMall';
import { question } from './question';
import { razodeCar } from './razodeCar';
import { refund } from './refund';
import { retAgeCalc } from './RetAgeCalc';
import { ridecode } from './ridecode';
import { routedetail } from './routedetail';
import { safety } from './safety';
import { seriesActivities } from './seriesActivities';
import { specialLine } from './specialLine';
import { staffActivie } from './staffActivie';
import { TicketGet } from './TicketGet';
import { warmWinter } from './warmWinter';
import { womenDay } from './womenDay';
import { yearEndPoints } from './yearEndPoints';

/** The app's pictures by group and key. A group is loaded when a screen first asks for it. */
export const imgs = {
  // A getter rather than a plain property: a plain one would read the import while imgs is being
  // built. Where Metro inlines requires, that read is what loads the module. Spreading imgs or
  // listing its values runs all getters and gives up this delay.
  get AgriculturalFair() {
    return AgriculturalFair;
  },
  get aiAgent() {
    return aiAgent;
  },
  get aiBus() {
    return aiBus;
  },
  get begonia() {
    return begonia;
  },
  get clockIn520() {
    return clockIn520;
  },
  get clockRazode() {
    return clockRazode;
  },
  get common() {
    return common;
  },
  get Coupons() {
    return Coupons;
  },
  get didiCoupon() {
    return didiCoupon;
  },
  // The one group shown with both kinds of value: doubleBus.title is a number, doubleBus.bj a
  // string.
  get doubleBus() {
    return doubleBus;
  },
  get dragonBoat() {
    return dragonBoat;
  },
  get driverCode() {
    return driverCode;
  },
  get dz() {
    return dz;
  },
  get eighthBridges() {
    return eighthBridges;
  },
  get elderly() {
    return elderly;
  },
  get erliuGoddessDay() {
    return erliuGoddessDay;
  },
  // The addresses of a hosted group are put together once, when its module runs, from the image
  // server set at that moment.
  get erliuYearAct() {
    return erliuYearAct;
  },
  get gray() {
    return gray;
  },
  get greePage() {
    return greePage;
  },
  get home() {
    return home;
  },
  get integral() {
    return integral;
  },
  get janHalf() {
    return janHalf;
  },
  get labour() {
    return labour;
  },
  get loginreg() {
    return loginreg;
  },
  get lost() {
    return lost;
  },
  get maintab() {
    return maintab;
  },
  get mine() {
    return mine;
  },
  get msg() {
    return msg;
  },
  get museum() {
    return museum;
  },
  get museumTwo() {
    return museumTwo;
  },
  get musicDay() {
    return musicDay;
  },
  get newYear() {
    return newYear;
  },
  // A single picture, not a group, so imgs.payImg is itself the source. The require stands inside
  // the getter and runs on reading; the cast gives its result the number type of a packaged
  // picture.
  get payImg() {
    return require('./payImg.png') as number;
  },
  get nursingMode() {
    return nursingMode;
  },
  get pointsMall() {
    return pointsMall;
  },
  get question() {
    return question;
  },
  get razodeCar() {
    return razodeCar;
  },
  get refund() {
    return refund;
  },
  // The folder starts with a capital while the key does not, so the import path must keep its own
  // spelling.
  get retAgeCalc() {
    return retAgeCalc;
  },
  get ridecode() {
    return ridecode;
  },
  get routedetail() {
    return routedetail;
  },
  get safety() {
    return safety;
  },
  get seriesActivities() {
    return seriesActivities;
  },
  get specialLine() {
    return specialLine;
  },
  get staffActivie() {
    return staffActivie;
  },
  get TicketGet() {
    return TicketGet;
  },
  get warmWinter() {
    return warmWinter;
  },
  get womenDay() {
    return womenDay;
  },
  get yearEndPoints() {
    return yearEndPoints;
  },
};
