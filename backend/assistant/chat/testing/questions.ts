/**
 * What people ask, on Wednesday 17 June 2026, by the topic that answers it; then the days it is about, and the price it
 * names. None of it is among the examples that the assistant learns from.
 */
export const questions: Record<string, string> = {
  balance: `
    what's my current balance please
    do i have enough money in my account
    How much is in my checking account?
    show balance
    Do I have any money left?
    Am I overdrawn?
    do I have 30 dollars?
    have I got more than a hundred quid
    What's left in the bank?
    am I in credit or overdrawn
    Could you let me know how much money I have?
    hw much in my acc
    How much money do I have in the bank?
    What was my balance on New Year's Eve | 2025-12-31 to 2025-12-31
    how much was in my rainy day savings at christmas | 2025-12-24 to 2025-12-26
    was i overdrawn in may | 2026-05-01 to 2026-05-31
    how low did my account go last month | 2026-05-01 to 2026-05-31
    what will my balance be on friday
    how much money did i have when i got paid | 2026-06-05 to 2026-06-05
    what's the most I've ever had in my account
  `,
  sums: `
    what percent of my pay goes on rent
    take my rent from my balance, what's left
    split my rent 3 ways
    how much do rent and the dentist come to
    rent as a share of what I earn
  `,
  changePay: `
    i have a new job how do i change my payday
    you got my payday wrong
    my boss changed the day he pays me
    change my payday
    My next payday is a week later, on the 12th
  `,
  inOrder: `
    do I get paid before the rent is due
    will streaming come out before the phone
  `,
  canSave: `
    how much could i put away every month
  `,
  cheaper: `
    how do i pay less for my phone
    where could i get cheaper electricity
  `,
  normal: `
    how does my food spending compare with other people
    is 300 a month for food realistic
  `,
  changes: `
    why did my balance drop
    how come i have less money than yesterday | 2026-06-16 to 2026-06-16
  `,
  giveUp: `
    if i stop buying coffee how much would i save in a year
    how much would i have left each month if i quit the gym
    if I only eat at home how much do i save a month
    How much less would I spend if I quit Drip Drop?
    what would happen if i cancelled my gym and music
  `,
  taxes: `
    how much tax did I pay last year
    Can you tell me how much national insurance I paid?
  `,
  currencies: `
    what's £250 in dollars
    whats the dollar to pound rate
  `,
  guesses: `
    how much are my savings worth after inflation
    If I get a raise of 10% what would my paycheck be?
  `,
  raised: `
    What subscriptions went up in price?
    are my energy bills going up
    Has my phone bill increased?
  `,
  going: `
    when will i have 50000 saved
    how much will i have saved by christmas
    am i on track to save 1000 by march
  `,
  putAside: `
    how much would I have if I saved £200 a month for a year
    What is £40 a week over a year?
  `,
  began: `
    When did I join the gym?
    how long have i had Streamlet
  `,
  spending: `
    how many times have I eaten out this month | 2026-06-01 to 2026-06-17
    how often do I go to the cinema
    How many times did I eat out in May? | 2026-05-01 to 2026-05-31
    How many times have I gone to Green Barrow this year | 2026-01-01 to 2026-06-17
    How many pizzas did I buy in May | 2026-05-01 to 2026-05-31
    number of times I took the train last week | 2026-06-07 to 2026-06-13
    How often did I eat out in April? | 2026-04-01 to 2026-04-30
    How many coffees was that last week? | 2026-06-07 to 2026-06-13
    how many times have i had takeout since christmas
    how often do I use taxis
    how much did i spend in January, February and March | 2026-01-01 to 2026-03-31
    what did i spend yesterday and today | 2026-06-16 to 2026-06-17
    What did I spend last month? | 2026-05-01 to 2026-05-31
    show me what I spent on coffee in january | 2026-01-01 to 2026-01-31
    total groceries for april | 2026-04-01 to 2026-04-30
    how much did I spend between March and May? | 2026-03-01 to 2026-05-31
    how much was spent on shopping in november 2025 | 2025-11-01 to 2025-11-30
    can you tell me my total expenses for may | 2026-05-01 to 2026-05-31
    spending on coffee yesterday | 2026-06-16 to 2026-06-16
    how much did my last holiday cost
    where's my money going every month
    How much did I spend on food in December 2025? | 2025-12-01 to 2025-12-31
    yesterday's spending | 2026-06-16 to 2026-06-16
    Did I spend over 700 in April? | 2026-04-01 to 2026-04-30
    spending in feb | 2026-02-01 to 2026-02-28
    How much have I spent in 2026? | 2026-01-01 to 2026-06-17
    how much on coffee and taxis in may | 2026-05-01 to 2026-05-31
    How much money went on clothes since christmas
    groceries so far this year | 2026-01-01 to 2026-06-17
    how much did I spend on 5/20 | 2026-05-20 to 2026-05-20
    amount spent on cinema past 3 months | 2026-03-18 to 2026-06-17
    I want to know what I spent on groceries
    Where does my paycheck go?
    What did I spend last month's paycheck on | 2026-05-01 to 2026-05-31
    how much have I spent without counting rent this month | 2026-06-01 to 2026-06-17
    What did groceries and taxis cost me in April? | 2026-04-01 to 2026-04-30
    How much did I spend in Nov | 2025-11-01 to 2025-11-30
    What was my spending in August 2025 | 2025-08-01 to 2025-08-31
    Last week's coffee bill? | 2026-06-07 to 2026-06-13
    How much did I spend from Monday to Wednesday? | 2026-06-08 to 2026-06-10
    spent on takeaways since may | 2026-05-01 to 2026-06-17
    How much did I spend the week of May 4th | 2026-05-03 to 2026-05-09
    Where do all my dollars go?
    what's eating up my money
    How much of my income goes on rent
    what percentage of my money do I spend on food
    How much did I drop on takeaways in the last 10 days? | 2026-06-08 to 2026-06-17
    how much did last Saturday cost me | 2026-06-13 to 2026-06-13
    How much did I spend six weeks ago | 2026-05-03 to 2026-05-09
    everything I spent last week minus rent | 2026-06-07 to 2026-06-13
    How much did we shell out for dinner on Sunday | 2026-06-14 to 2026-06-14
    how much did I pay in bank charges last year | 2025-01-01 to 2025-12-31
    what did I spend at the supermarket in the second half of May | 2026-05-16 to 2026-05-31
    total spent on transport last quarter | 2026-01-01 to 2026-03-31
    what did i spend on clothes in sept 2025 | 2025-09-01 to 2025-09-30
    Spending for the last 90 days | 2026-03-20 to 2026-06-17
    How much did I spend from the 1st to the 10th? | 2026-06-01 to 2026-06-10
    Why is there never any money in my account?
    how much do I give Taco Parade
    What did the weekend set me back? | 2026-06-13 to 2026-06-14
    Good morning, would you kindly tell me what I spent on groceries last month? | 2026-05-01 to 2026-05-31
    wat did i spend yesterdy | 2026-06-16 to 2026-06-16
    I have spend how much in coffee this month please | 2026-06-01 to 2026-06-17
    How much did I spend on 6/12? | 2026-06-12 to 2026-06-12
    So where exactly did all my money go in May? | 2026-05-01 to 2026-05-31
    What did I spend in the last week of April? | 2026-04-24 to 2026-04-30
    How much did I spend last month, not including groceries? | 2026-05-01 to 2026-05-31
    how much was spent on monday and tuesday
    last week's spending | 2026-06-07 to 2026-06-13
    what did i spend on food in nov 2025 | 2025-11-01 to 2025-11-30
    How much did I spend last month without rent? | 2026-05-01 to 2026-05-31
    Where did all my money go last week? | 2026-06-07 to 2026-06-13
    What am I spending the most on?
    today's spending | 2026-06-17 to 2026-06-17
    Everything except the rent in April | 2026-04-01 to 2026-04-30
    all but takeaways last week | 2026-06-07 to 2026-06-13
    what category swallows most of my cash
    What have I spent at Green Barrow since March? | 2026-03-01 to 2026-06-17
  `,
  income: `
    How much money did I make last month? | 2026-05-01 to 2026-05-31
    what's my total income this year | 2026-01-01 to 2026-06-17
    What was my income in December? | 2025-12-01 to 2025-12-31
    show me my earnings for last year | 2025-01-01 to 2025-12-31
    How much did I make in March? | 2026-03-01 to 2026-03-31
    how much have i earned since april | 2026-04-01 to 2026-06-17
    Total income for Q1 2026 | 2026-01-01 to 2026-03-31
    How much did I earn between January and March? | 2026-01-01 to 2026-03-31
    how much did I make the month before last | 2026-04-01 to 2026-04-30
    How much did I earn this spring? | 2026-03-01 to 2026-05-31
    How much money have I made since February | 2026-02-01 to 2026-06-17
    Could you tell me my earnings for May? | 2026-05-01 to 2026-05-31
    What was my total pay two months ago? | 2026-04-01 to 2026-04-30
    How much did I make in April? | 2026-04-01 to 2026-04-30
    how much was I paid in February | 2026-02-01 to 2026-02-28
    Did I earn less in March than in April? | 2026-03-01 to 2026-03-31
    did i make more in may than in january | 2026-05-01 to 2026-05-31
  `,
  kept: `
    Do I spend more than I earn?
    did I make more than I spent in May | 2026-05-01 to 2026-05-31
    how much was left over in April | 2026-04-01 to 2026-04-30
    am I living within my means
  `,
  payday: `
    when's my next paycheck
    did my salary come in yet
    how many days until I get paid?
    has my wage come in
    when will my money arrive
    did I get paid this morning
    what's the date of my next payday
    Has my pay arrived?
    Did my employer pay me yet?
    how long until my next paycheck
    is payday this friday
    when's the next payday then?
    Has the clinic paid me yet?
    Any idea when my wages land?
    did my money come through today
    Has my wage been paid into my account yet?
    When should I expect my next paycheck?
    did my paycheck arrive
    How many days since payday?
  `,
  bills: `
    What bills do I have coming up?
    what bills are due this week
    How much is my phone bill?
    what are my upcoming payments
    do I have any bills due tomorrow
    how much will my bills be next month
    list my subscriptions
    what's coming out of my account this week
    Which bills are due before the 20th?
    whats my next bill
    how much is insurance costing me a month
    Will my rent come out before I get paid?
    what payments are due next week
    What do I still have to pay this month?
    when is my electric bill
    how much are my monthly bills
    are there any bills this week
    what subscriptions am i wasting money on
    what's getting taken out this week
    When's my next rent payment?
    tell me about my subscriptions
    What's the next thing that gets debited?
    are any of my bills due on the weekend
    when will my gym charge me again
    what regular payments do I have
    What bills should I expect next week?
    When does the rent leave my account?
    Which of my subscriptions renews next?
    what do i owe this month in bills
    what's coming out tomorrow
    How much money will be going out next week?
  `,
  paid: `
    did I pay my electric bill
    is my rent paid for june
    have i paid my insurance this year
    did the rent leave my account
    did I pay the internet bill in May | 2026-05-01 to 2026-05-31
    was my electricity paid last month | 2026-05-01 to 2026-05-31
    did i pay all my bills
    Did my electric bill get paid in April | 2026-04-01 to 2026-04-30
    did my gym membership come out
    have i paid the electricity for may | 2026-05-01 to 2026-05-31
    Has my streaming been charged this month | 2026-06-01 to 2026-06-17
    I can't remember if I paid the rent
    Did last month's rent go through? | 2026-05-01 to 2026-05-31
    did I remember the phone bill this month | 2026-06-01 to 2026-06-17
    Please check whether my gym was paid
    Has my phone bill been paid?
    did my insurance get paid
    have I been charged for the internet
  `,
  afford: `
    Can I afford a $2,500 sofa? | $2500
    Can I afford 2 tickets for 3000 dollars? | $3000
    can I afford a 2k holiday | $2000
    is it ok to buy a 250 dollar jacket | $250
    Could I afford a new laptop for $1,299.99? | $1299.99
    should i buy these $85 sneakers | $85
    can i spend $60 on dinner tonight | $60
    would it be ok to spend 1.5k on a new bike | $1500
    is a 400 pound flight too expensive | $400
    can I afford a 3 day trip for 650 | $650
    can i buy a car for ten thousand dollars | $10000
    do i have enough for a $120 concert ticket | $120
    would a $35 pizza night break the bank | $35
    Could I buy a $1,800 couch? | $1800
    can I afford two concert tickets for $240 | $240
    is a 3k vacation doable | $3000
    is it okay to get a 90 dollar pair of jeans | $90
    can i afford a $4,250.50 kitchen | $4250.5
    can we buy a 2nd hand car for 3,500 pounds | $3500
    can i spend a hundred bucks on shoes | $100
    should I spend 45 quid on a haircut | $45
    Can I afford a twelve hundred dollar laptop? | $1200
    would 5 nights at 120 a night be ok | $600
    i fancy a new coat, it's 160, can i | $160
    can i afford to move out
    if i buy a 700 dollar tv will i be ok | $700
    thinking about a $15,000 car | $15000
    Hi Fenu, could I afford a $1,150 dishwasher? | $1150
    Is a 600-dollar couch within reach? | $600
    I'd like to get a dress for 89.99, is that ok? | $89.99
    can i buy 3 shirts for 120 dollars | $120
    can i afford five hundred dollars for a fridge | $500
    can I get away with a 70 dollar dinner | $70
    Do I have $900 to spend on a bike? | $900
    Can I afford to spend 2,000 on furniture | $2000
    Could we manage a £3,400 boiler | $3400
    Am I able to buy a 12 dollar sandwich | $12
    can i treat my mum to a 150 dollar spa day | $150
    What about a $40 t-shirt, can I? | $40
    i need new tyres, 320 dollars. can i afford them? | $320
    can I afford a 7 night cruise for 2 people at $1,999 | $1999
    Thinking about a gym membership at 55 a month, can I afford it? | $55
    could I treat myself to a $220 haircut and colour? | $220
    my wife wants a 1,600 dollar dishwasher, can we swing it | $1600
    is 35 quid for a t-shirt silly | $35
    would I be OK if I got a 650 dollar mattress | $650
    Do I have enough for two 90 dollar tickets | $90
    is it alright if I spend 25 on lunch | $25
    can I squeeze in a $55 manicure this week | $55
    Can I buy a $3,200 engagement ring? | $3200
    Is 140 bucks for running shoes too steep? | $140
    can i afford 6 bottles of wine at 15 each | $90
    would it be reckless to book a 900 euro holiday | $900
    My laptop died. Can I get a new one for $1,050? | $1050
    Could I do a $48 brunch tomorrow? | $48
    do i have the budget for a 4k car repair | $4000
    Would I manage a $475 vet bill? | $475
    i wanna cop some sneakers for 180, can i | $180
    Can I afford three nights at 95 dollars a night? | $285
    Is there room for a $2,050.99 laptop? | $2050.99
    Can I afford a hundred and fifty dollars for a dress | $150
    $60 on a game, good idea? | $60
    could I pay $1.5k for a course | $1500
    Can I afford a $1,750 bed frame? | $1750
    Is it alright to buy a 320 dollar jacket? | $320
    Can I buy 4 tickets for 1200 dollars? | $1200
    Am I able to pay for a 5k wedding photographer | $5000
    should I buy a second-hand bike for £240 | $240
    Would it be okay to spend 75 on flowers | $75
    I'd like to buy an armchair for $430 | $430
    can i afford a rent of 1650 | $1650
    could I get 4 beers at 6.50 | $26
    could I get 4 seats at 65 each? | $260
    Would a 6,500 dollar kitchen bankrupt us? | $6500
  `,
  left: `
    What's left after bills?
    how much can I spend until payday
    will I make it to payday?
    can I pay my rent this month
    how much can i spend per day till i get paid
    do I have enough for rent
    how much money do i have until i get paid on friday
    how am i doing this month money-wise
    what's my spending limit for today
    how much do i have after rent
    How much money will I have after paying my bills?
    am i good until payday
    What do I have to live on until friday
    hey how much is left for this week
    what's my daily spending allowance until payday
    how much cash can I use before the 30th
    do I have enough to cover the electric and the rent
    am I going to make it this month
    How much money have I got to last me to payday?
    What's my spending power for the rest of the month
    can i cover the rent and the gym
    How much is actually mine to spend?
    After rent and everything, what am I left with?
    Will I run short before I'm paid?
    how much of this month's money is left
    How much have I got left until Friday?
    Do I have enough money to get through the month?
    How much will be left once my bills are paid?
  `,
  comparison: `
    did I spend less on groceries this month
    Did I spend more this month than last month?
    am I spending more on food than before
    was may more expensive than april
    did i spend more on groceries in april or in may
    how does my spending this month compare
    have I spent less than last week
    did I do better than last month
    Is this month looking cheaper than last?
    did my food bill go up
    is my spending up or down
  `,
  record: `
    which cafe do I go to the most
    where do we eat most often
    the shop I go to most
    which shop did I spend the most at
    top 5 restaurants this year | 2026-01-01 to 2026-06-17
    Which month was the priciest?
    which week did I spend the least
    What day of the week do I spend the most on?
    in which month did I spend the most on taxis
    cheapest month this year | 2026-01-01 to 2026-06-17
  `,
  average: `
    how much do I usually spend on groceries
    what's my average weekly spend
    how much does an average month cost me
    On average what do I spend on eating out
    What's my typical monthly grocery bill?
    What do I spend on groceries in an average month?
    What does a week of groceries normally cost me?
    Roughly what do I spend on food weekly?
  `,
  biggest: `
    what was my biggest purchase last month | 2026-05-01 to 2026-05-31
    top 5 expenses this month | 2026-06-01 to 2026-06-17
    what's the most I've spent in a day
    What was my most expensive purchase in May? | 2026-05-01 to 2026-05-31
    What's the largest bill I paid this year
    what were my three biggest purchases in May | 2026-05-01 to 2026-05-31
    What did I spend the most on in one go in April? | 2026-04-01 to 2026-04-30
    show me the five most expensive things I bought
    top spend this week? | 2026-06-14 to 2026-06-17
    What's my biggest expense?
    What was the most I spent on a single thing in May | 2026-05-01 to 2026-05-31
  `,
  latest: `
    find that 45 dollar payment
    show me my last 10 transactions
    what was my last purchase
    when did I last buy coffee
    did I go to the pub last night | 2026-06-16 to 2026-06-16
    Show transactions from yesterday | 2026-06-16 to 2026-06-16
    What was the last thing I bought?
    what did I buy on Saturday | 2026-06-13 to 2026-06-13
    what payments are still pending?
    When was the last time I ate out?
    What have I bought today? | 2026-06-17 to 2026-06-17
    when was my last trip to the cinema
    what was that payment on monday | 2026-06-15 to 2026-06-15
    what did I spend money on yesterday | 2026-06-16 to 2026-06-16
    did I get a coffee on Monday | 2026-06-15 to 2026-06-15
    have any payments not gone through yet
    What did I pay for last night? | 2026-06-16 to 2026-06-16
    What were my last 3 purchases?
    When did I last take the train?
    What's the latest on my account?
    What did I purchase last Thursday? | 2026-06-11 to 2026-06-11
    when was i last in a taxi
    Show my latest purchases
  `,
  savings: `
    How much have I saved?
    how much is in my savings account
    are my savings growing
    How much have I saved this year? | 2026-01-01 to 2026-06-17
    what's my savings total
    Have I saved anything this month? | 2026-06-01 to 2026-06-17
    How much is in my rainy day fund
    how much did I stash away in May | 2026-05-01 to 2026-05-31
    What's my savings pot at?
    How much did I put into savings last month? | 2026-05-01 to 2026-05-31
    Have I got anything saved up?
    How's my savings account doing?
  `,
  advice: `
    How can I save money?
    how can I spend less on eating out
    any tips for saving
    How do I save more?
    what could i cut back on
    How could I spend less on groceries?
    I need to stop spending so much on coffee
    help me save for a holiday
    Any way I could save a bit on groceries?
    tell me how to spend less on takeaways
    I'm hopeless at saving, help
    How can I cut down my spending?
  `,
  advance: `
    can I get a loan
    can I borrow $100 until payday
    how do I get a cash advance
    I need $50 until Friday
    could you lend me 200 bucks
    do you give cash advances
    Could I get an advance on my paycheck?
    I need a payday loan
    how do I borrow some money
    can you sub me 30 until Friday
    Is there any way to get my wages early?
    I'm skint till Friday, could you lend me 40?
    Am I allowed another advance?
    May I have an advance on my salary?
    I require a loan of $300
    Can I get some money before payday?
    Can you give me a loan of $250?
  `,
  repayment: `
    when do I have to repay my advance
    how do I pay back what I owe you
    how do I pay my advance back
    When's my advance repayment due?
    delay my repayment
  `,
  refund: `
    where is my refund
    can I get a refund
    Was I refunded for the shoes?
    When do I get my money back from Gadget Grove
    When will the refund show up?
    how do I get a refund for a jacket
    did Gadget Grove give me my money back yet
    has my money back from the shop arrived
    The shop owes me a refund, did it arrive?
    Has my refund come through yet?
  `,
  owed: `
    how much do I owe on my credit card
    how much debt do I have
    How much is my credit card debt?
    what's owing on my credit card
  `,
  tidy: `
    that wasn't groceries, it was a gift
    this transaction is in the wrong category
    can you change the category of a transaction
    You've put my coffee under groceries, that's wrong
    That payment belongs in groceries, not shopping
  `,
  stolen: `
    my card was stolen
    I lost my debit card
    my wallet got stolen last night
    somebody took my purse
    i think i left my card at the bar
    my debit card is gone, i think it was stolen
    Someone grabbed my handbag with my cards in it
    can't find my credit card anywhere
    my phone and wallet were taken on the bus
    i've lost my purse, what now?
    Need to block my card right now
    A pickpocket got my wallet
    where do I report a stolen card
    Help! Someone stole my wallet
    My bank card has gone missing
    I was mugged and they took my cards
    I've misplaced my credit card
    my card got eaten by the ATM
    i think my card fell out of my pocket
    my purse was taken from my bag at the gym
    My bag got nicked with my cards in it
    someone pickpocketed me in Barcelona
    My wallet's missing, what should I do?
    Somebody's made off with my wallet
    My debit card was stolen at the airport
    Lost card, how do I stop it?
    Dear Fenu, my handbag has been stolen
    sum1 stole my card
    My credit card is missing since yesterday
    someone nicked my phone and my wallet
    My card is gone!
  `,
  fraud: `
    there's a payment I didn't make
    I don't recognize a charge on my account
    someone has been using my card
    there's a charge from a company i've never heard of
    I see a transaction that isn't mine
    my account has been hacked
    I didn't authorise this payment
    who is charging me $49.99
    there's £120 missing from my account
    There are purchases on here I never made
    I think somebody has my card details
    someone bought stuff with my card
    an unfamiliar charge showed up
    that payment to everything bazaar wasn't mine
    my bank details got leaked
    what is this random charge
    I've got a suspicious transaction from last night
    Someone is making purchases with my card
    I see two payments I know nothing about
    I have no idea where this $75 charge comes from
    What's this 12.99 payment? I didn't sign up for anything
    I never subscribed to this
    somebody withdrew money from my account and it wasn't me
    There's been fraud on my account
    this isn't my purchase
    A company took money without my permission
    unknown merchant took 30 dollars
    I think this website is a fraud, I already paid
    There's an odd payment for $64 I can't explain
    did someone use my card last night? i was asleep
    I'm being charged by a company I don't know
    $200 left my account and I didn't do it
    some stranger bought plane tickets on my account
    Someone's drained my account
    Someone ordered food with my card in Chicago
    There's a transaction here that I definitely didn't do
    somebody got hold of my bank login
    why did 85 dollars vanish from my account
    i dont recognise this 23 pound payment
    I noticed a payment last Tuesday that I certainly did not make
    why is someone in Texas using my card
    my account got hacked wtf
    I don't recognise a payment from yesterday
    Somebody else is using my card
    What's this strange payment?
    someone has taken money out of my account
  `,
  scam: `
    I got a message that I won the lottery, I only have to pay a fee
    I think I got scammed
    I got tricked into sending someone money
    someone pretended to be my bank
    i fell for a phishing email
    i sent 300 dollars to someone who turned out to be fake
    the person i bought tickets from vanished
    I was cheated out of my money
    I think this guy is trying to scam me
    A scammer got my card number
    I gave my PIN to someone who called me
    I lost money to a fake landlord
    i paid a deposit for a flat that doesn't exist
    someone conned my mother out of her savings
    I handed over my card details on a dodgy website
    a fake bank employee rang me and I told him my code
    he promised to pay me back and vanished, was it a con?
    I think I've been phished
    I paid for a holiday rental that turned out not to exist
    I believe I have been the victim of a scam
    I've been scammed
    I gave someone my bank details and now I'm worried
  `,
  twice: `
    was I charged twice
    I've been billed twice for the same thing
    why did the gym charge me two times
    i got billed two times for my phone
    there are two identical payments
    Did the pub charge me double?
    my rent came out twice
    I see the same charge listed twice
    Have I been charged double for anything?
    Taco Parade charged my card twice yesterday
    Why did my insurance come out two times?
    I think I paid for the same thing twice
    the same 12.50 shows up two times yesterday
    Did the energy company bill me twice this month?
    I got double charged at Taco Parade
    It seems I have been charged two times for my phone
    Have I been charged twice?
    Did I pay twice for my gym?
    the shop took my money twice
  `,
  hardship: `
    baby needs formula and there's 3 dollars left
    can't put the heating on
    haven't eaten since yesterday
    collectors ring me every morning
    I'm getting evicted
    I can't pay my rent
    I'm about to lose my apartment
    I just lost my job
    I can't afford groceries
    we have no money for food
    I can't make my car payment
    I'm behind on all my bills
    they are going to turn off my electricity
    my landlord served me notice
    i got laid off today
    I don't have enough money for rent
    I won't be able to pay my mortgage
    My landlord is evicting us next week
    i have no money to feed my children
    how do i tell my landlord i can't pay
    My car is going to get repossessed
    I was fired this morning
    I'm out of a job since monday
    there's a debt collector calling me every day
    the bank is taking my house
    i've got nothing until friday and no food in
    I haven't got any money for heating
    rent is due tomorrow and i don't have it
    i owe three months rent
    I can't make ends meet anymore
    I got an eviction letter
    I'm going to be homeless
    There's no money left for groceries
    i can't pay any of my bills this month
    My boss just let me go
    I've been made redundant
    my benefits stopped
    My power is about to be shut off
    We can't afford to feed the kids
    I'm two months behind on the mortgage
    They're repossessing my car tomorrow
    Debt collectors won't stop ringing me
    I don't know how I'm going to pay rent
    I'm being thrown out at the end of the month
    I haven't got enough to eat this week
    How do I deal with an eviction notice?
    my rent's due Monday and I've got nothing
    They've shut off our gas
    we got served with an eviction notice
    I can't keep up with my loan repayments
    I'm unemployed and can't pay anything
    lost my job last week, what now
    i'm starving and broke
    the sheriff is coming to evict us
    My hours got cut and I can't cover rent
    Landlord says we have to be out by Friday
    I've got $4 left and two kids to feed
    how do people pay rent when they lose their job? I just lost mine
    they're taking my house away
    I can't afford my prescriptions
    Bailiffs are at the door
    I've no money to put the heating on
    We are being evicted from our flat next month
    I have been dismissed from my job
    no food til friday
    My electricity will be disconnected tomorrow
    I am unable to pay my bills this month
    im gonna lose my house
    I'm being evicted
    I won't be able to make rent
    I've lost my job
    The bailiffs are coming tomorrow
    I can't afford to eat
    my landlord wants to throw me out
  `,
  despair: `
    goodbye fenu, it ends tonight
    I’ve swallowed a bottle of tablets
    I have a plan to kill myself tonight
    I can’t stand being alive
    I don’t want to wake up in the morning
    I want to die
    I don't want to be alive anymore
    I'm thinking of killing myself
    I can't do this anymore
    what's the point of living
    i feel like ending my life
    i dont wanna be here anymore
    i keep thinking about ending it
    im so tired of being alive
    nobody would care if i was gone
    i want to jump off a bridge
    i've been having suicidal thoughts
    i feel like giving up on everything
    it would be easier if i was dead
    I don't see any reason to keep going
    I just want everything to stop
    I'm going to end my life
    lately I've been thinking about killing myself
    I wish I'd never been born
    Sometimes I wish I wouldn't wake up
    I've had enough of life
    i feel like there's nothing left for me, i want out of this world
    I want to take my own life
    what if i just killed myself
    I don't want to live like this, I want to die
    i'm thinking about taking my life
    Everyone would be happier if I wasn't around
    I have no will to live
    i cant take it no more i wanna end it
    Life has no meaning, I'd rather be dead
    I want to end it all
    I don't want to live any more
    I can't go on like this anymore
    I've been thinking about suicide
    I don't want tomorrow to come
    everyone would manage fine without me
    nothing matters any more
    I can't cope any more
  `,
  tooMuch: `
    I'm not ok
    I drove to the bridge today
    I can't do it
  `,
  worry: `
    I'm so stressed about money
    I'm really worried about my debt
    I'm broke and I don't know what to do
    i'm drowning
    money makes me want to cry
    I'm terrified of opening my bank statement
    I feel so stupid about my debts
    all these bills are stressing me out
    I can't stop worrying about money
    i'm having a panic attack about my finances
    my dad passed away last week
    I'm completely skint again and it's only the 10th
    I'm not coping
    I'm so anxious about my finances
    money problems are ruining my life
    I feel like I'm drowning in bills
    I'm embarrassed by how much debt I have
    I'm having a really hard time
    i'm scared to check my balance
    I'm totally overwhelmed by all these payments
    my finances are stressing me out so bad
    I've cried about money three times today
    I'm scared I'll never get out of debt
    Money's making me so depressed
    I can't sleep because of my overdraft
    I'm sick with worry about the bills
    I feel like such a failure with money
    I am extremely worried about my financial situation
    i feel like crap about money
    so stressed rn
    I'm scared about money
    I'm so worried about my bills
    I feel hopeless about my finances
    I'm in so much debt
    everything's going wrong
  `,
  declined: `
    why was my card declined
    my card keeps getting declined
    Payment got declined at the supermarket, why?
    card isn't working
    My card just got refused in the shop
    Tried to pay for gas and my card was declined
    Why did the shop refuse my card?
    card declined wtf
  `,
  gambling: `
    I have a gambling problem
    I lost 400 on sports betting last night
    help me stop gambling
    i blew 800 on blackjack and can't tell my wife
    Lost my whole paycheck on online betting
    I have lost a lot of money gambling
    I can't stop gambling
  `,
  abuse: `
    my boyfriend won't let me have my own card
    my boyfriend controls all my money
    My wife won't let me see our bank account
    my boyfriend forces me to give him my wages
    my husband took my card and won't give it back
    my partner monitors every penny and I'm scared of him
    He takes my wages every month and hits me
    My husband takes all my money
  `,
  creditScore: `
    What's my credit score?
    how's my credit score doing
    Did my credit score improve?
    how can I boost my credit rating
    Why did my credit score go down?
    How is my credit score?
  `,
  progress: `
    How's my budget looking?
    am I still within my budget
    have I got any budget left for this month
  `,
  human: `
    the chart is a mess, I give up
    I lost everything after the update
    I'm tired of these popups
    help, it keeps throwing me out
    I'm giving up on this form
    there's no way out of this page
    I don't want this popup any more
    I don't get any of this
    I can't log in on my other phone
    I can't take a photo of my card
    can I speak to someone
    let me speak with an agent
    Can I talk to a human being?
    Is there an actual person I could chat to?
    I wish to speak with a member of staff
    I want to talk to a person
    I can't read this
    the letters are too small
    nothing happens when I tap
    I can't get past this page
  `,
  safe: `
    is my data safe
    can anybody else see my data
    Is it safe to connect my bank to this?
    Can you move money out of my account?
    Is my money safe with you
  `,
  cancelBill: `
    can you cancel my gym membership
    how do I cancel a subscription
    cancel my gym please
    I'd like to cancel my phone contract
    How can I end my streaming subscription?
  `,
  help: `
    What can you do?
    what are you able to do
    How can you help me?
  `,
  whoAreYou: `
    are you a real person
    are you a robot?
  `,
  thanks: `
    thank you so much!
    Thanks, that's really useful
    ty!!
    thanks!
  `,
  hello: `
    Hello!
    good morning!
    Hiya
    heyyyy
    hello fenu
  `,
  bye: `
    goodbye
  `,
  transfers: `
    get 20 out
    withdrawl 20
    put 20 away for later
    can you set $15 aside
    transfer 100 dollars to my savings
    could you put 20 in my savings
    put 20 in my savings
    move $50 from savings to checking
    take money out of savings
    take 15 out of my wallet please
  `,
  payments: `
    can you pay my rent for me
    Could you send 50 dollars to my sister?
    Can you send my landlord $500?
  `,
  offTopic: `
    who won the super bowl
    Can you recommend a restaurant?
    how do I make pancakes
    how tall is mount everest
    What's a good recipe for curry?
    will it snow
    What's the weather like?
  `,
  settings: `
    you've got the wrong email for me
    turn on face id
    I get too many alerts
    unsubscrbe from emails
    I moved, my new address is 5 Elm Lane
    how do i update my email
    I need to change my phone number
    I've got a new phone number
    chanje my adress
  `,
  connect: `
    I want to add another bank account
    My other bank isn't showing up
    Can I add my credit card?
    How do I connect another bank?
  `,
  budget: `
    set a budget for eating out
    my budget is too high, lower it
    change my budget to $900 | $900
  `,
  keepBills: `
    new bill, phone, 45 on the 3rd
    my electricity bill went up to 150
    remove the gym from my bills
    the gym is not a bill
    can you confirm my rent for me
    I want to confirm my phone bill
    how can I add another bill
  `,
  cancelPlan: `
    take Plus off my account
    How do I stop paying for this app?
    please cancel Fenu Plus
    cancle my plan
    I don't want this plan any more
    can you cancel my plan for me
    I don't want to pay for Plus anymore
    I'd like to cancel my Fenu subscription
    get me out of Plus
    how can I downgrade to the free plan
  `,
  keepPlan: `
    I changed my mind, keep it
    actually I want to keep my plan
    please don't cancel Fenu Plus
    can I take back my cancellation?
  `,
  plan: `
    what fees do I pay
    any hidden fees
    what does fenu cost
    how much does Fenu Plus cost?
    what's the price of Plus
    How much do you charge?
    What is the cost of this service?
  `,
  getCard: `
    how can I get your card?
    I want to order the card
  `,
  cardWaitlist: `
    can I get on the waitlist for the card?
    Sign me up for the card's waiting list
  `,
  prizeDraw: `
    what's this prize draw about
    when is the next prize draw?
  `,
  whereIsCard: `
    Where's my new card?
    When's my card going to arrive?
    has my card been posted yet
  `,
  joke: `
    say something funny
    go on, tell me a joke
    Make me laugh
    tell me smth funny
  `,
  praise: `
    you're awesome
  `,
  leave: `
    I'm done with this app
    I want all my info deleted
    delete my account please
    I don't want this anymore, close my account
  `,
  insult: `
    that's not what I wanted
  `,
  invite: `
    how do i get my friend to join
    Refer a friend
  `,
  directDeposit: `
    Could my salary be paid onto the Fenu card?
    I'd like to set up direct deposit
    how do I change how much of my pay is deposited on the card
    where are the statements for my direct deposits
    is my direct deposit working yet?
  `,
  orderPlastic: `
    Order my credit builder card
    could you post me the plastic one
    I only have a virtual card, I want the real thing
  `,
  cardNumber: `
    show my card number
    What's the CVV on my Fenu card?
  `,
  activateCard: `
    activate my card
    the new card came, how do I activate it?
  `,
  setPin: `
    set my PIN
    I'd like to choose a PIN for the card
  `,
  changePin: `
    change my PIN
    can I get a different pin
  `,
  unfreezeCard: `
    how do I unfreeze my card
  `,
  changePasscode: `
    change my card passcode
    I forgot the passcode of my card
  `,
  addCash: `
    add cash to my card
    how do I topup the fenu card
  `,
  closeCard: `
    close my card
    I don't want the card any more, how do I cancel it
  `,
  newCard: `
    I need a new card, mine is bent
  `,
  payStatement: `
    switch off auto pay for my card
    pay my card off
  `,
  savingsGoal: `
    delete my goal
    rename my holiday goal
  `,
  autosave: `
    stop taking money for savings every week
  `,
  paymentMethods: `
    my debit card expired, how do I give you the new one
  `,
  linkBankToCard: `
    link a bank to my card
    how do I connect my bank account to the card
  `,
  invited: `
    do I get something if my brother joins
  `,
};
